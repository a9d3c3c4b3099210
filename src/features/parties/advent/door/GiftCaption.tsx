import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { LongButton, SCREEN_WIDTH, Text } from '@/ui';
import { SlideIn } from '@/ui/motion';

interface GiftCaptionProps {
  words: string;
  onConfirm: () => void;
}

const below = { y: 16 };

/** The name of the gift, below its picture, and the button that leads back to the doors. */
export const GiftCaption = ({ words, onConfirm }: GiftCaptionProps) => (
  <>
    <SlideIn from={below} duration={300} style={styles.line}>
      <Text style={styles.words}>{words}</Text>
    </SlideIn>
    <SlideIn from={below} duration={300} style={styles.foot}>
      <LongButton
        text={i18n.t('Confirm')}
        onPress={onConfirm}
        containerStyle={styles.button}
        textStyle={styles.buttonText}
      />
    </SlideIn>
  </>
);

const styles = StyleSheet.create({
  line: { maxWidth: '70%', marginTop: 40, alignSelf: 'center' },
  words: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  foot: { position: 'absolute', bottom: 30, alignSelf: 'center' },
  button: { width: SCREEN_WIDTH * 0.72 },
  buttonText: { fontSize: 15 },
});
