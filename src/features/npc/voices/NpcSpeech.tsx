import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { CommonCenterModal, FontText, LongButton, Picture, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';

const FACE = 120;

interface NpcSpeechProps {
  face: string;
  title: string;
  words: string;
  onClose: () => void;
}

/** A character comes close and says something. */
export function NpcSpeech({ face, title, words, onClose }: NpcSpeechProps) {
  return (
    <CommonCenterModal isModal onBackdropPress={onClose} overlayStyle={styles.box} label={title}>
      <Picture source={face} size={FACE} style={styles.face} />
      <FontText role="heading" style={styles.title}>
        {title}
      </FontText>
      <Text style={styles.words}>{words}</Text>
      <LongButton text={i18n.t('Confirm')} onPress={onClose} containerStyle={styles.confirm} />
    </CommonCenterModal>
  );
}

const styles = StyleSheet.create({
  box: {
    width: Math.min(SCREEN_WIDTH * 0.84, 360),
    alignItems: 'center',
    gap: 10,
    padding: 20,
    paddingTop: FACE / 2 + 14,
    borderRadius: 28,
    backgroundColor: '#FFF8FD',
  },
  face: {
    position: 'absolute',
    top: -FACE / 2,
    width: FACE,
    height: FACE,
    borderRadius: FACE / 2,
    borderWidth: 5,
    borderColor: '#FFF8FD',
    backgroundColor: '#FFE3F4',
  },
  title: { fontSize: 27, lineHeight: 31, textAlign: 'center', color: '#5B2A9C' },
  words: { marginBottom: 8, textAlign: 'center', fontSize: 16, lineHeight: 23, color: ThemeColors.body },
  confirm: { width: '100%', paddingVertical: 15 },
});
