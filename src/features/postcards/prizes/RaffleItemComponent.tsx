import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RaffleInfo, RaffleItem } from '@/api/secondAnniversary';
import { i18n } from '@/i18n';
import { SCREEN_HEIGHT, softShadow, Text, ThemeColors } from '@/ui';
import { raffleArt } from '../raffleArt';
import { calculateCompetitionRate } from './calculateCompetitionRate';
import { RaffleItemCard } from './RaffleItemCard';

const CAPTION_MS = 1000;

interface RaffleItemComponentProps {
  raffleInfo: RaffleInfo;
  /** From the top of what it stands in. */
  top: number;
  selectItem?: RaffleItem['item'];
  setSelectItem?: (item: RaffleItem['item']) => void;
  scaleFactor?: number;
  disableOnPress?: boolean;
}

/** What a round gives away, side by side, with how many want it. */
export function RaffleItemComponent({
  raffleInfo: { raffleItems },
  top,
  selectItem,
  setSelectItem,
  scaleFactor = 1,
  disableOnPress = false,
}: RaffleItemComponentProps) {
  const unit = SCREEN_HEIGHT * scaleFactor;
  const [isRateShown, setIsRateShown] = useState(false);
  useEffect(() => {
    const timer = setInterval(() => setIsRateShown((isShown) => !isShown), CAPTION_MS);
    return () => clearInterval(timer);
  }, []);
  const getDisplayText = ({ voteCount, numOfRelease }: RaffleItem) =>
    isRateShown
      ? i18n.t('RaffleRate', { rate: calculateCompetitionRate(voteCount, numOfRelease) })
      : i18n.t('RaffleApplicants', { votes: voteCount });
  const panel = { top, width: 0.455 * unit, height: 0.165 * unit, borderRadius: 0.02 * unit };
  return (
    <View
      role={disableOnPress ? 'group' : 'radiogroup'}
      aria-label={i18n.t('RafflePrizes')}
      style={[styles.panel, panel]}
    >
      {raffleItems.map((prize) => {
        const isChosen = selectItem?.id === prize.item.id;
        return (
          <View key={prize.id} style={{ marginHorizontal: 0.005 * unit }}>
            <RaffleItemCard
              item={prize.item}
              imageSource={prize.item.imagePath}
              badgeCount={prize.numOfRelease}
              isChosen={isChosen}
              width={0.09 * unit}
              height={0.11 * unit}
              scaleFactor={1.28 * scaleFactor}
              rarityBorderImage={raffleArt(isChosen ? 'Select_box_2' : 'select_box_1')}
              onPress={disableOnPress ? undefined : () => setSelectItem?.(prize.item)}
            />
            <Text numberOfLines={1} style={[styles.caption, { marginTop: 0.005 * unit }]}>
              {getDisplayText(prize)}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  caption: { fontSize: Math.max(9.5, 0.0118 * SCREEN_HEIGHT), color: '#4B3A8C', textAlign: 'center' },
});
