import { Refusal } from '@/api/accepted';
import type { SummerGatchaPrize } from '@/api/kuji/records';

interface MachineReply {
  statusCode: number;
  drawKujiItem?: SummerGatchaPrize;
}

/** A machine that took no coin answers without a prize. */
export function prizeOf({ statusCode, drawKujiItem }: MachineReply): SummerGatchaPrize {
  if (!drawKujiItem?.id) throw new Refusal(statusCode);
  return drawKujiItem;
}
