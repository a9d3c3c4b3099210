import { i18n, type TextKey } from '@/i18n';
import { isKoreanEdition } from '@/platform/locale/contract';
import { useAuth } from '@/session';
import { CommonOverlay, RecommendVerificationModal } from '../widgets';

interface PromptTexts {
  title: TextKey;
  description: TextKey;
  cancel: TextKey;
}

const reasons = {
  reward: {
    title: 'VerificationModalTitle',
    description: 'codeVerificationModalDescription',
    cancel: 'LabelNotNow',
  },
  vote: {
    title: 'ParticipateVote',
    description: 'ParticipateVoteReminder',
    cancel: 'ParticipateVoteCancel',
  },
  comment: {
    title: 'ParticipateComment',
    description: 'ParticipateCommentReminder',
    cancel: 'ParticipateCommentCancel',
  },
  postcard: {
    title: 'PartyVerifyTitle',
    description: 'VerifyForPostcard',
    cancel: 'PartyVerifyCancel',
  },
  calendar: {
    title: 'AdventVerifyTitle',
    description: 'AdventVerifyDescription',
    cancel: 'PartyVerifyCancel',
  },
  birthday: {
    title: 'VerifyForBirthday',
    description: 'VerifyForBirthdayMessage',
    cancel: 'PartyVerifyCancel',
  },
  party: {
    title: 'PartyVerifyTitle',
    description: 'VerificationModalDescription',
    cancel: 'PartyVerifyCancel',
  },
} satisfies Record<string, PromptTexts>;

interface VerificationPromptProps {
  isVisible: boolean;
  /** What the player wanted to do. */
  reason: keyof typeof reasons;
  onDismiss: () => void;
  /** Called by the close button and "Verify" instead of `onDismiss`. */
  onLeave?: () => void;
  buttonColor?: string;
}

/** Asks a player who is not verified to do so now, and leads to the screen for it: by phone in Korea, by mail elsewhere. */
export function VerificationPrompt({
  isVisible,
  reason,
  onDismiss,
  onLeave = onDismiss,
  buttonColor,
}: VerificationPromptProps) {
  const { title, description, cancel } = reasons[reason];
  const isKorean = useAuth((state) => isKoreanEdition(state.regionCode));
  return (
    <CommonOverlay isVisible={isVisible} onBackdropPress={onDismiss} label={i18n.t(title)}>
      <RecommendVerificationModal
        title={i18n.t(title)}
        description={i18n.t(isKorean ? description : 'VerifyByMail')}
        cancelText={i18n.t(cancel)}
        navigate={isKorean ? 'PhoneVerification' : 'EmailVerification'}
        buttonColor={buttonColor}
        onDismiss={onLeave}
        onCancel={onDismiss}
      />
    </CommonOverlay>
  );
}
