import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { BusyOverlay, useLateCode } from '@/ui';

interface ShopOverlayProps {
  isVisible: boolean;
  onClose: () => void;
  /** The tab that is shown first; the cubes by default. */
  initialItem?: number;
}

/** The shop over whatever screen wants it. */
export function ShopOverlay({ isVisible, onClose, initialItem }: ShopOverlayProps) {
  const sheet = useLateCode(
    () => import('./sheet/ShopModal'),
    isVisible,
    (error) => {
      onClose();
      showUnknownErrorAlert(error);
    },
  );
  if (!isVisible) return null;
  if (!sheet) return <BusyOverlay isVisible onBack={onClose} />;
  return <sheet.ShopModal onDismiss={onClose} initialItem={initialItem} />;
}
