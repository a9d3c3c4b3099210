import { StyleSheet, View } from 'react-native';
import { IMAGE_CDN_URL } from '@/api/config';
import type { QuizPhase } from '@/api/quiz/protocol';
import { MotionView } from '@/ui';
import { ChangingPicture } from '@/ui/frames';
import { COUNTDOWN, COUNT_TOP } from './layout';

interface CountDownProps {
  phase: QuizPhase;
  /** How many seconds are counted. */
  seconds: number;
}

/** Counts the last seconds in which players can change their answer. */
export function AnswerCountDown({ phase, seconds }: CountDownProps) {
  const left = phase.name === 'countDown' ? phase.left : -1;
  const pictures = Array.from({ length: seconds + 1 }, (_, at) => `${IMAGE_CDN_URL}/quiz/count_${at}.png`);
  return (
    <View style={styles.place} pointerEvents="none">
      {/* Each new number bounces. Outside the countdown `play` is 0: nothing moves. */}
      <MotionView frames={bounce} duration={300} easing="springy" play={left + 1}>
        <ChangingPicture at={left} pictures={pictures} size={COUNTDOWN.height} style={COUNTDOWN} />
      </MotionView>
    </View>
  );
}

const bounce = [{ scale: 0.7 }, {}];

const styles = StyleSheet.create({ place: { position: 'absolute', alignSelf: 'center', top: COUNT_TOP } });
