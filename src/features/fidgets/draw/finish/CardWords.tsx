import { StyleSheet } from 'react-native';
import { hasLongBadge, isRarerThanCommon } from '@/api/items/records';
import { i18n } from '@/i18n';
import { MotionView, Picture, Text, ThemeColors } from '@/ui';
import type { DrawnItem } from '../drawnItems';
import { COME_OUT_MS } from './revealTimes';

interface CardWordsProps {
  item: DrawnItem;
  zoom: number;
  /** Milliseconds until the words begin to appear. */
  opensIn: number;
}

/** What stands around the fidget on its card: the name, the badge of its rarity, and whether it is new. */
export function CardWords({
  item: { name, rarityInfoId, rarityInfo, isNew },
  zoom,
  opensIn,
}: CardWordsProps) {
  const isLong = hasLongBadge(rarityInfoId);
  const badge = isLong ? { width: 40, height: 11 } : { width: 24, height: 13 };
  // Letters need not grow as much as pictures.
  const letters = { fontSize: 10.5 * Math.sqrt(zoom) };
  const nameLetters = { fontSize: letters.fontSize * Math.min(1, Math.max(0.85, 16 / name.length)) };
  return (
    <>
      <MotionView frames={rise} duration={COME_OUT_MS} delay={opensIn} style={styles.foot}>
        {isRarerThanCommon(rarityInfoId) && (
          <Picture
            source={rarityInfo.badgeImagePath}
            size={40 * zoom}
            style={[styles.badge, { width: badge.width * zoom, height: badge.height * zoom }]}
          />
        )}
        <Text numberOfLines={1} style={[styles.name, nameLetters]}>
          {name}
        </Text>
      </MotionView>
      {isNew && (
        <MotionView frames={riseALittle} duration={COME_OUT_MS} delay={opensIn} style={styles.corner}>
          <Text style={[styles.new, letters]}>{i18n.t('DrawnNew')}</Text>
        </MotionView>
      )}
    </>
  );
}

const rise = [{ opacity: 0, y: 10 }, {}];
const riseALittle = [{ opacity: 0, y: 4 }, {}];

const styles = StyleSheet.create({
  foot: { alignSelf: 'stretch', marginTop: '5%', paddingHorizontal: '3%' },
  badge: { position: 'absolute', right: '4%', bottom: '100%' },
  name: { fontWeight: 'bold', textAlign: 'center' },
  corner: { position: 'absolute', top: '4%', left: '7%' },
  new: { fontWeight: 'bold', color: ThemeColors.primary },
});
