import { i18n } from '@/i18n';
import { formatCountdown } from '@/ui/clock';

const DAY = 24 * 3600;

/** Whole days, such as "3 days"; on the last day hours, minutes and seconds: "23:59:59". */
export function formatTimeLeft(seconds: number): string {
  const days = Math.floor(seconds / DAY);
  if (days === 0) return formatCountdown(seconds);
  return days === 1 ? i18n.t('RaffleDayLeft') : i18n.t('RaffleDaysLeft', { days });
}
