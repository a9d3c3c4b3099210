import { REPORT_REASON } from '@/api/users/records';
import type { TextKey } from '@/i18n';

/** What is wrong with a reason, if anything. */
export function reasonLengthWarning({ length }: string): TextKey | undefined {
  if (length < REPORT_REASON.least) return 'ReportReasonShortWarning';
  return length > REPORT_REASON.most ? 'ReportReasonOverflowWarning' : undefined;
}
