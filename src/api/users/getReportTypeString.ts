import { i18n } from '@/i18n';
import { ReportType } from './records';

export function getReportTypeString(reportType: ReportType): string {
  switch (reportType) {
    case ReportType.Fraud:
      return i18n.t('Fraud');
    case ReportType.InappropriateWord:
      return i18n.t('InappropriateWord');
    case ReportType.InappropriateTransaction:
      return i18n.t('InappropriateTransaction');
    default:
      return i18n.t('Etc');
  }
}
