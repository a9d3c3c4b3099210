import { i18n } from '@/i18n';
import { MotionView, PictureButton, SCREEN_HEIGHT } from '@/ui';

interface SummonButtonProps {
  imagePath: string;
  isBusy: boolean;
  onPress: () => void;
}

/** Draws the prize: the turtle calls a friend out of the ice. The button appears when the turtle has all its jewels. */
export const SummonButton = ({ imagePath, isBusy, onPress }: SummonButtonProps) => (
  <MotionView frames={popUp} duration={350} easing="springy">
    <MotionView frames={invite} duration={700} times={Infinity} alternate play={!isBusy}>
      <PictureButton
        picture={imagePath}
        label={i18n.t('Draw')}
        size={SIZE}
        disabled={isBusy}
        aria-busy={isBusy}
        onPress={onPress}
        style={isBusy && busy}
      />
    </MotionView>
  </MotionView>
);

const popUp = [{ opacity: 0, scale: 0.6 }, {}];
const invite = [{}, { scale: 1.06 }];
const SIZE = { width: 0.27 * SCREEN_HEIGHT, height: 0.09 * SCREEN_HEIGHT };
const busy = { opacity: 0.6 };
