import dayjs from 'dayjs';
import 'dayjs/locale/ko';
import duration from 'dayjs/plugin/duration';
import relativeTime from 'dayjs/plugin/relativeTime';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { i18n } from '../index';

dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(duration);
dayjs.extend(relativeTime);
dayjs.locale(i18n.language);

/** The date library with everything the app needs of it; import it from here, never from the package. */
export { dayjs };

/** What the date helpers take: a time text as the back end sends it, milliseconds, or a date. */
export type TimeInput = dayjs.ConfigType;
