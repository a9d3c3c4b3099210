import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { BusyOverlay, useLateCode } from '@/ui';

/** The first birthday's daily check-in, shown over another screen. Its code is loaded only when it is opened. */
export function BirthdayCheckIn({ onClose }: { onClose: () => void }) {
  const modal = useLateCode(
    () => import('./checkIn/FirstAnniversaryAttendanceModal'),
    // Loads the code now, not two seconds later.
    true,
    (error) => {
      onClose();
      showUnknownErrorAlert(error);
    },
  );
  if (!modal) return <BusyOverlay isVisible onBack={onClose} />;
  return <modal.FirstAnniversaryAttendanceModal onClose={onClose} />;
}
