import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { LongButton } from '@/ui';
import { VerificationPrompt } from '@/ui/page';
import { useContest } from '../state/contestStore';

/** Asks unverified players to verify their phone number or email address: only then can they vote. */
export function VerifyToVoteButton({ color }: { color: string }) {
  const isUnverified = useContest((state) => state.verified === false);
  const [isPromptOpen, setIsPromptOpen] = useState(false);
  if (!isUnverified) return null;
  return (
    <>
      <LongButton
        text={i18n.t('ParticipateVote')}
        onPress={() => setIsPromptOpen(true)}
        containerStyle={[styles.button, { backgroundColor: color }]}
      />
      <VerificationPrompt
        isVisible={isPromptOpen}
        reason="vote"
        onDismiss={() => setIsPromptOpen(false)}
        buttonColor={color}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', bottom: 40, alignSelf: 'center', width: 'auto', paddingHorizontal: 30 },
});
