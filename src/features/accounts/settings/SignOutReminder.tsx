import { i18n } from '@/i18n';
import { isKoreanEdition } from '@/platform/locale/contract';
import { useAuth } from '@/session';
import { CommonOverlay, RecommendVerificationModal } from '@/ui';

interface SignOutReminderProps {
  isVisible: boolean;
  onDismiss: () => void;
  /** Called when the player signs out without verifying. */
  onCancel: () => void;
}

/** Warns a player without a verified phone number (Korea) or mail address: a forgotten password could not be reset. */
export function SignOutReminder({ isVisible, onDismiss, onCancel }: SignOutReminderProps) {
  const isKorean = useAuth((state) => isKoreanEdition(state.regionCode));
  return (
    <CommonOverlay isVisible={isVisible} onBackdropPress={onDismiss} label={i18n.t('Reminders')}>
      <RecommendVerificationModal
        title={i18n.t('Reminders')}
        description={i18n.t(isKorean ? 'PhoneNumberSetReminder' : 'EmailSetReminder')}
        cancelText={i18n.t('PhoneNumberSetCancel')}
        navigate={isKorean ? 'PhoneVerification' : 'EmailVerification'}
        onDismiss={onDismiss}
        onCancel={onCancel}
      />
    </CommonOverlay>
  );
}
