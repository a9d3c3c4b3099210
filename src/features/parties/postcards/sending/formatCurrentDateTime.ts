import { i18n } from '@/i18n';
import { dayjs } from '@/i18n/time';

/** "2025년 9월 3일 수요일 오후 7시 5분", "Wednesday, September 3, 2025, 7:05 PM" */
export const formatCurrentDateTime = () => dayjs().format(i18n.t('RaffleDateFormat'));
