import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { MotionView, Picture, PressableOpacity, SCREEN_HEIGHT } from '@/ui';

interface SummonButtonProps {
  imagePath: string;
  isBusy: boolean;
  onPress: () => void;
}

/** Comes up when the turtle has all its jewels, and invites to press it. */
export const SummonButton = ({ imagePath, isBusy, onPress }: SummonButtonProps) => (
  <MotionView frames={popUp} duration={350} easing="springy">
    <MotionView frames={invite} duration={700} times={Infinity} alternate play={!isBusy}>
      <PressableOpacity
        activeOpacity={0.85}
        disabled={isBusy}
        aria-busy={isBusy}
        aria-label={i18n.t('Draw')}
        onPress={onPress}
        style={isBusy && styles.busy}
      >
        <Picture source={imagePath} size={WIDTH} style={styles.picture} />
      </PressableOpacity>
    </MotionView>
  </MotionView>
);

const popUp = [{ opacity: 0, scale: 0.6 }, {}];
const invite = [{}, { scale: 1.06 }];
const WIDTH = 0.27 * SCREEN_HEIGHT;

const styles = StyleSheet.create({
  picture: { width: WIDTH, height: WIDTH / 3 },
  busy: { opacity: 0.6 },
});
