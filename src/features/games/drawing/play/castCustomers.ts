import { TycoonGameCustomerType, type TycoonGameCustomer } from '@/api/tycoonGame';
import { randomOf } from '@/platform/randomOf';
import { shuffled } from '@/platform/shuffled';

const COMMON_ONES = 6;

/** Six customers in any order, and one more: a special guest, or one of the six again. */
export function castCustomers(all: readonly TycoonGameCustomer[], hasGuest: boolean): TycoonGameCustomer[] {
  const ofType = (wanted: TycoonGameCustomerType) => shuffled(all.filter(({ type }) => type === wanted));
  const common = ofType(TycoonGameCustomerType.COMMON).slice(0, COMMON_ONES);
  const guest = hasGuest ? ofType(TycoonGameCustomerType.SPECIAL)[0] : undefined;
  return [...common, guest ?? randomOf(common) ?? []].flat();
}
