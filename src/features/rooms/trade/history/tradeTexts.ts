import type { TradeLogEntry } from '@/api/trades/records';
import { i18n } from '@/i18n';
import { dayjs, monthNames, shiftToLocalTime } from '@/i18n/time';

export const countUnits = (items: TradeLogEntry['sentItems']) =>
  (items ?? []).reduce((sum, { count }) => sum + count, 0);

export const titleOf = ({ room }: TradeLogEntry) => room.title || i18n.t('DefaultTradeTitle');

/** When the trade took place, in the time zone of the device. */
export function tradeTime({ tradeDate }: TradeLogEntry, key: 'Date' | 'DateWithYear'): string {
  const shown = dayjs(shiftToLocalTime(tradeDate));
  return i18n.t(key, {
    year: shown.year(),
    month: monthNames[shown.month()] ?? '',
    date: shown.date(),
    time: shown.format('A h:mm'),
  });
}
