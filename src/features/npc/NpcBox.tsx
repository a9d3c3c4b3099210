import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CommonCenterModal, FontText, Picture, SCREEN_WIDTH } from '@/ui';

const FACE = 110;

interface NpcBoxProps {
  face: string | undefined;
  title: string | undefined;
  onClose: () => void;
  children: ReactNode;
}

/** A character comes close: the face on the upper edge of a box, and below it what they want. */
export const NpcBox = ({ face, title, onClose, children }: NpcBoxProps) => (
  <CommonCenterModal isModal onBackdropPress={onClose} overlayStyle={styles.box} label={title}>
    <Picture source={face} size={FACE} style={styles.face} />
    <FontText role="heading" style={styles.title}>
      {title}
    </FontText>
    {children}
  </CommonCenterModal>
);

const styles = StyleSheet.create({
  box: {
    width: Math.min(SCREEN_WIDTH * 0.84, 360),
    alignItems: 'center',
    padding: 20,
    paddingTop: FACE / 2 + 12,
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
    backgroundColor: '#D9C8FF',
  },
  title: { fontSize: 27, lineHeight: 31, textAlign: 'center', color: '#5B2A9C' },
});
