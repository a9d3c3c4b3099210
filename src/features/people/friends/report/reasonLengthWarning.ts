import { REPORT_REASON } from '@/api/users/records';
import type { TextKey } from '@/i18n';

export function reasonLengthWarning({ length }: string): TextKey | undefined {
  if (length < REPORT_REASON.least) return 'ReportReasonShortWarning';
  return length > REPORT_REASON.most ? 'ReportReasonOverflowWarning' : undefined;
}
