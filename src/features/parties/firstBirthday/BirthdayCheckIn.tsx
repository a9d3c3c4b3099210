import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { BusyOverlay, useLateCode } from '@/ui';

/** The party's daily mission over whatever screen opens it. Its code comes only then. */
export function BirthdayCheckIn({ onClose }: { onClose: () => void }) {
  const modal = useLateCode(
    () => import('./checkIn/FirstAnniversaryAttendanceModal'),
    true,
    (error) => {
      onClose();
      showUnknownErrorAlert(error);
    },
  );
  if (!modal) return <BusyOverlay isVisible onBack={onClose} />;
  return <modal.FirstAnniversaryAttendanceModal onClose={onClose} />;
}
