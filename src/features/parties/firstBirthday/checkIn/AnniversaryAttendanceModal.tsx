import { i18n } from '@/i18n';
import { CheckInModal } from './CheckInModal';
import type { useBirthdayCheckIn } from './useBirthdayCheckIn';

interface AnniversaryAttendanceModalProps {
  checkIn: ReturnType<typeof useBirthdayCheckIn>;
  onClose: () => void;
}

/** The daily bonus of the party everywhere else. */
export const AnniversaryAttendanceModal = (props: AnniversaryAttendanceModalProps) => (
  <CheckInModal {...props} title={i18n.t('DailyBonus')} note={i18n.t('DailyBonusNote')} />
);
