import { i18n } from '@/i18n';
import { CheckInModal } from './CheckInModal';

/** The daily mission of the Korean party. */
export const FirstAnniversaryAttendanceModal = ({ onClose }: { onClose: () => void }) => (
  <CheckInModal title={i18n.t('BirthdayMission')} note={i18n.t('BirthdayMissionNote')} onClose={onClose} />
);
