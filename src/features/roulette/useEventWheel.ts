import type { KujiEvent } from '@/api/kuji/records';
import { RouletteType } from '@/api/users/records';
import { useEventRoulette } from './useEventRoulette';
import { useWheel } from './useWheel';

/** The same for a button of an event's hub. `rouletteType` is what analytics call it. */
export const useEventWheel = (event: KujiEvent, rouletteType = RouletteType.FLOATING) =>
  useWheel(useEventRoulette(RouletteType.EVENTROOM, true, event), { isEventRoulette: true, rouletteType });
