import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { IMAGE_CDN_URL } from '@/api/config';
import type { LotteryPrize } from '@/api/kuji/records';
import { i18n } from '@/i18n';
import { haptics } from '@/platform/haptics';
import { CommonOverlay, LongButton, MotionView, Picture, SCREEN_WIDTH, StrokeText } from '@/ui';
import { playOnce } from '@/ui/rewards';
import { lotteryArt } from '../lotteryArt';

interface ResultModalProps {
  result: LotteryPrize;
  isWin: boolean;
  onConfirm: () => void;
}

const STEP_MS = 500;
const rise = [{ opacity: 0, y: 0.05 * SCREEN_WIDTH }, {}];
const land = [{ opacity: 0, scale: 1.3, y: -30 }, {}];

/** Says whether the two halves of the ticket matched, and shows the prize. */
export function ResultModal({ result, isWin, onConfirm }: ResultModalProps) {
  useEffect(() => {
    haptics.trigger(isWin ? 'impactHeavy' : 'impactLight');
    return playOnce(`${IMAGE_CDN_URL}/lottery/${isWin ? 'fanfare' : 'nice'}.mp3`);
  }, [isWin]);
  const verdict = i18n.t(isWin ? 'LotteryWon' : 'LotteryLost');
  return (
    <CommonOverlay isVisible label={verdict}>
      <MotionView frames={rise} duration={STEP_MS} style={styles.box}>
        <Picture
          source={lotteryArt(isWin ? 'congrats' : 'unfortunately')}
          size={SCREEN_WIDTH}
          style={styles.art}
        />
        <View style={styles.verdict}>
          <StrokeText
            text={verdict}
            fontSize={0.068 * SCREEN_WIDTH}
            strokeColor={isWin ? '#B3126A' : '#1A4FA8'}
            strokeWidth={6}
            align="center"
          />
        </View>
        <Picture source={result.nameImagePath} size={0.47 * SCREEN_WIDTH} style={styles.prize} />
        <LongButton text={i18n.t('Confirm')} onPress={onConfirm} containerStyle={styles.confirm} />
        <MotionView frames={land} duration={STEP_MS} delay={STEP_MS} style={styles.badge}>
          <Picture source={result.textImagePath} size={0.2 * SCREEN_WIDTH} style={styles.grade} />
        </MotionView>
      </MotionView>
    </CommonOverlay>
  );
}

const SIDE = 0.8 * SCREEN_WIDTH;

const styles = StyleSheet.create({
  box: { width: SIDE, height: 1.05 * SCREEN_WIDTH, alignItems: 'center', justifyContent: 'center' },
  art: { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' },
  verdict: { position: 'absolute', top: 0.07 * SCREEN_WIDTH, left: 0, right: 0 },
  prize: {
    width: 0.47 * SCREEN_WIDTH,
    height: 0.47 * SCREEN_WIDTH,
    marginTop: 0.13 * SCREEN_WIDTH,
    marginBottom: 0.03 * SCREEN_WIDTH,
  },
  confirm: { width: 0.46 * SCREEN_WIDTH },
  badge: { position: 'absolute', left: 0.05 * SCREEN_WIDTH, top: 0.2 * SCREEN_WIDTH },
  grade: { width: 0.2 * SCREEN_WIDTH, height: 0.2 * SCREEN_WIDTH, transform: [{ rotate: '-30deg' }] },
});
