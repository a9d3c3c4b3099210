import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { LongButton, SCREEN_WIDTH, Text } from '@/ui';

interface GiftInHandProps {
  words: string;
  onConfirm: () => void;
}

/** What the gift is, below its picture, and the way back to the doors. */
export const GiftInHand = ({ words, onConfirm }: GiftInHandProps) => (
  <>
    <Text style={styles.words}>{words}</Text>
    <LongButton
      text={i18n.t('Confirm')}
      onPress={onConfirm}
      containerStyle={styles.button}
      textStyle={styles.text}
    />
  </>
);

const styles = StyleSheet.create({
  words: {
    maxWidth: '70%',
    marginTop: 40,
    alignSelf: 'center',
    fontSize: 16,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  button: { position: 'absolute', bottom: 30, alignSelf: 'center', width: SCREEN_WIDTH * 0.72 },
  text: { fontSize: 15 },
});
