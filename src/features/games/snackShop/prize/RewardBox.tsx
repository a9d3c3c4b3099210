import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { haptics } from '@/platform/haptics';
import { MotionView, PressableOpacity, SCREEN_WIDTH } from '@/ui';
import { ChangingPicture } from '@/ui/frames';
import { keyPoints } from '@/ui/motion';

interface RewardBoxProps {
  box: { closed: string; open: string };
  index: number;
  isPicked: boolean;
  isDisabled: boolean;
  onPick: () => void;
}

export const OPENING_MS = 2000;

const open = keyPoints({
  x: [0, ...Array.from({ length: 19 }, (_, move) => (move % 2 ? 3 : -3)), 0],
  scaleY: [1, 0.8, 0.8],
});

/** One of the boxes of which the player picks one. When it is picked, it squashes and shakes until it bursts open. */
export function RewardBox({ box, index, isPicked, isDisabled, onPick }: RewardBoxProps) {
  const [isOpen, setIsOpen] = useState(false);
  const handlePress = () => {
    haptics.trigger('impactMedium');
    onPick();
  };
  return (
    <PressableOpacity
      activeOpacity={0.85}
      disabled={isDisabled}
      style={index === 1 ? styles.lower : styles.upper}
      onPress={handlePress}
      aria-label={i18n.t('LabelPrizeBox', { number: index + 1 })}
    >
      <MotionView
        frames={open}
        duration={OPENING_MS}
        easing="linear"
        play={isPicked && !isOpen}
        onEnd={() => setIsOpen(true)}
      >
        <ChangingPicture
          at={isOpen ? 1 : 0}
          pictures={[box.closed, box.open]}
          size={SIZE}
          style={styles.box}
        />
      </MotionView>
    </PressableOpacity>
  );
}

const SIZE = 0.3 * SCREEN_WIDTH;

const styles = StyleSheet.create({
  upper: { marginBottom: 50 },
  lower: { marginTop: 50 },
  box: { width: SIZE, height: SIZE },
});
