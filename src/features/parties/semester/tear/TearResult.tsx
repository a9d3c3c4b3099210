import { StyleSheet, View } from 'react-native';
import type { KujiPrize } from '@/api/kuji/records';
import { i18n } from '@/i18n';
import { openAvatarPicker, refreshPlayer, returnTo } from '@/session';
import { MotionView, PictureButton, SCREEN_HEIGHT, SCREEN_WIDTH, Text, WINDOW_HEIGHT } from '@/ui';
import { wonText } from '@/ui/rewards';
import { wordedArt } from '../semesterArt';

const comeUp = [{ opacity: 0, y: 30 }, {}];

interface TearResultProps {
  prize: KujiPrize;
  /** The scene has come to rest: the player may go on. */
  isReady: boolean;
}

/** The name of the prize, and a button that leads to the choice of avatars if one was won, else to the boards of prizes. */
export function TearResult({ prize, isReady }: TearResultProps) {
  const handleConfirm = () => {
    if (prize.type === 'avatar') return openAvatarPicker({ goHome: true });
    returnTo('Kuji');
    refreshPlayer();
  };
  return (
    <MotionView frames={comeUp} duration={400} style={styles.box}>
      <View style={styles.panel}>
        <Text style={styles.words} role="alert">
          {wonText(prize.name)}
        </Text>
      </View>
      <PictureButton
        picture={wordedArt('ok')}
        label={i18n.t('Confirm')}
        size={OK_BUTTON}
        disabled={!isReady}
        onPress={handleConfirm}
      />
    </MotionView>
  );
}

export const OK_BUTTON = { width: 0.45 * SCREEN_WIDTH, height: 0.23 * SCREEN_WIDTH };

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    bottom: (SCREEN_HEIGHT < 700 ? 0.03 : 0.05) * WINDOW_HEIGHT,
    left: 0,
    right: 0,
    zIndex: 6,
    alignItems: 'center',
    gap: 14,
  },
  panel: {
    maxWidth: SCREEN_WIDTH - 40,
    paddingVertical: 10,
    paddingHorizontal: 22,
    borderRadius: 24,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  words: { fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
});
