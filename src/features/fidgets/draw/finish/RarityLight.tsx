import { StyleSheet, View } from 'react-native';
import { RARITY_ORDER_INDEX, type ItemInfo } from '@/api/items/records';
import { MotionView } from '@/ui';
import { TurningLight } from '@/ui/rewards';
import { CARD } from './layOutCards';

const gather = [{ opacity: 0, scale: 0.3 }, {}];
const burst = [{ scale: 0.72 }, {}];

interface RarityLightProps {
  item: Pick<ItemInfo, 'rarityInfoId'>;
  /** Milliseconds until the light begins to gather: the capsule that hides the fidget then has its final colour. */
  gathersIn: number;
  /** Milliseconds until the fidget shows. */
  opensIn: number;
  zoom: number;
  /** Upper left corner of the card. */
  place: { x: number; y: number };
}

/** Light that gathers behind a card while its fidget waits, and bursts out with it: the rarer, the wider. */
export function RarityLight({ item, gathersIn, opensIn, zoom, place }: RarityLightProps) {
  const rank = RARITY_ORDER_INDEX[item.rarityInfoId] ?? 6;
  const size = (150 + (6 - rank) * 16) * zoom;
  const box = {
    width: size,
    height: size,
    left: place.x + (CARD.width * zoom - size) / 2,
    top: place.y + (CARD.height * zoom - size) / 2,
  };
  return (
    <View style={[styles.box, box]}>
      <MotionView frames={gather} duration={opensIn - gathersIn} delay={gathersIn}>
        <MotionView frames={burst} duration={450} delay={opensIn} easing="springy">
          <TurningLight rarityInfoId={item.rarityInfoId} size={size} />
        </MotionView>
      </MotionView>
    </View>
  );
}

const styles = StyleSheet.create({ box: { position: 'absolute' } });
