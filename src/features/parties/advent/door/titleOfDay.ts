import { i18n, ordinal_suffix_of } from '@/i18n';

/** "3rd"; in Korean "3 일". */
export const titleOfDay = (day: number) =>
  i18n.language === 'ko' ? `${day} ${i18n.t('Day')}` : ordinal_suffix_of(day);
