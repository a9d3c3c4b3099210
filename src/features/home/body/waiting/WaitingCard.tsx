import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture, softShadow, Text, ThemeColors } from '@/ui';

interface WaitingCardProps {
  imagePath?: string;
  isRound?: boolean;
  /** A title, or the player whom the card is about. */
  head: ReactNode;
  text: string;
  /** The buttons. */
  children: ReactNode;
}

/** Something on the home tab that waits for the player's answer. */
export function WaitingCard({ imagePath, isRound = false, head, text, children }: WaitingCardProps) {
  return (
    <View style={styles.card}>
      {imagePath && (
        <View style={styles.stage}>
          <Picture source={imagePath} size={PICTURE} style={[styles.picture, isRound && styles.round]} />
        </View>
      )}
      <View style={styles.words}>
        {typeof head === 'string' ? <Text style={styles.title}>{head}</Text> : head}
        <Text style={styles.text}>{text}</Text>
        <View style={styles.foot}>{children}</View>
      </View>
    </View>
  );
}

const PICTURE = 74;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginBottom: 10,
    padding: 12,
    borderRadius: 22,
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  stage: {
    width: PICTURE + 12,
    height: PICTURE + 12,
    alignSelf: 'center',
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.bgPurple,
  },
  picture: { width: PICTURE, height: PICTURE },
  round: { borderRadius: PICTURE / 2 },
  words: { flex: 1, gap: 3 },
  title: { fontSize: 15, fontWeight: 'bold' },
  text: { fontSize: 14, lineHeight: 19, color: ThemeColors.body },
  foot: {
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: 8,
    marginTop: 6,
  },
});
