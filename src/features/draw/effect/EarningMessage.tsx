import { StyleSheet } from 'react-native';
import { MotionView, ROUND_FONT, SCREEN_WIDTH, StrokeText, ThemeColors } from '@/ui';

interface EarningMessageProps {
  text: string;
  textStyle: { color: string };
}

/** A short shout over everything, gone before the hands are needed. */
export function EarningMessage({ text, textStyle }: EarningMessageProps) {
  return (
    <MotionView frames={fade} duration={300} delay={500} pointerEvents="none" style={styles.middle}>
      <StrokeText
        text={text}
        color={textStyle.color}
        strokeColor={ThemeColors.white}
        strokeWidth={8}
        fontSize={27}
        fontFamily={ROUND_FONT}
        align="center"
        style={styles.text}
      />
    </MotionView>
  );
}

const fade = [{}, { opacity: 0 }];

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', zIndex: 3 },
  text: { maxWidth: SCREEN_WIDTH - 40 },
});
