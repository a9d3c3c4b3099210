import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { BusyOverlay, useLateCode } from '@/ui';

/** The party's daily mission, over the screen that opens it. Its code is only loaded then. */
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
