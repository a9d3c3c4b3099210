import { i18n } from '@/i18n';
import { formatCountdown } from '@/ui/clock';

const HOUR = 3600;
const DAY = 24 * HOUR;

/** Whole days, then the clock: "D-3", "23:59:59". */
export function formatTimeLeft(seconds: number): string {
  const days = Math.floor(seconds / DAY);
  const hours = Math.floor((seconds % DAY) / HOUR);
  return days > 0 ? i18n.t('RaffleDaysLeft', { days, hours }) : formatCountdown(seconds);
}
