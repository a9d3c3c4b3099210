import { i18n } from '@/i18n';
import { CheckInModal } from './CheckInModal';

/** The daily bonus of the party everywhere else. */
export const AnniversaryAttendanceModal = ({ onClose }: { onClose: () => void }) => (
  <CheckInModal title={i18n.t('DailyBonus')} note={i18n.t('DailyBonusNote')} onClose={onClose} />
);
