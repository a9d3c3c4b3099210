import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18n } from '@/i18n';
import { SpriteTextView, SpriteView } from '@/platform/sprite';
import { ROUND_FONT, Text, ThemeColors } from '@/ui';
import type { TennisMatch } from './TennisMatch';

export const PointsPill = ({ match }: { match: TennisMatch }) => (
  <SpriteView
    sprite={match.pill}
    style={[styles.pill, { top: useSafeAreaInsets().top + 18 }]}
    pointerEvents="none"
  >
    <SpriteTextView text={match.points} style={styles.points} />
    <Text style={styles.unit}>{i18n.t('TennisPoints')}</Text>
  </SpriteView>
);

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: 18,
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.86)',
  },
  points: {
    minWidth: 62,
    fontFamily: ROUND_FONT,
    fontSize: 26,
    textAlign: 'right',
    color: ThemeColors.textPurple,
  },
  unit: { fontSize: 14, fontWeight: 'bold', color: ThemeColors.textPurple },
});
