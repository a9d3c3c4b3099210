import { i18n } from '@/i18n';
import { CheckInModal } from './CheckInModal';
import { useBirthdayCheckIn } from './useBirthdayCheckIn';

/** The daily check-in of the first birthday party in the Korean edition. */
export function FirstAnniversaryAttendanceModal({ onClose }: { onClose: () => void }) {
  const checkIn = useBirthdayCheckIn();
  return (
    <CheckInModal
      checkIn={checkIn}
      title={i18n.t('BirthdayMission')}
      note={i18n.t('BirthdayMissionNote')}
      onClose={onClose}
    />
  );
}
