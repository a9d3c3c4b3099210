import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ItemInfo } from '@/api/items/records';
import { createSprite, SpriteView, type Sprite } from '@/platform/sprite';
import { Picture, Text, ThemeColors } from '@/ui';
import { fitName } from '@/ui/helpers/fitName';
import { RarityBadge } from '../tile/RarityBadge';
import { ROW_HEIGHT, FLOOR, PLACE_WIDTH, TOY_SIZE } from './caseSize';

interface ShelfToyProps {
  item: ItemInfo;
  /** Lets the toy move while its shadow and its name stay. */
  sprite?: Sprite;
}

const NAME_PADDING = 5;
const NAME_WIDTH = PLACE_WIDTH - 4 - 2 * NAME_PADDING;
const NAME_SIZE = { largest: 11 };

/** A fidget that stands on a board, its name on the edge below. */
export function ShelfToy({ item, sprite }: ShelfToyProps) {
  const [still] = useState(() => createSprite());
  return (
    <View style={styles.place}>
      <View style={styles.shadow} />
      <SpriteView sprite={sprite ?? still} style={styles.toy}>
        <Picture source={item.imagePath} size={TOY_SIZE} style={styles.picture} />
      </SpriteView>
      <RarityBadge item={item} containerStyle={styles.rarity} />
      <Text numberOfLines={1} style={[styles.name, { fontSize: fitName(item.name, NAME_WIDTH, NAME_SIZE) }]}>
        {item.name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: PLACE_WIDTH, height: ROW_HEIGHT, alignItems: 'center' },
  shadow: {
    position: 'absolute',
    top: FLOOR - 7,
    width: 52,
    height: 11,
    borderRadius: 26,
    backgroundColor: 'rgba(46, 16, 70, 0.24)',
  },
  toy: { position: 'absolute', top: FLOOR - TOY_SIZE, width: TOY_SIZE, height: TOY_SIZE },
  picture: { width: TOY_SIZE, height: TOY_SIZE },
  rarity: { right: 4, bottom: ROW_HEIGHT - FLOOR - 2 },
  name: {
    position: 'absolute',
    top: FLOOR + 4,
    maxWidth: NAME_WIDTH + 2 * NAME_PADDING,
    paddingHorizontal: NAME_PADDING,
    borderRadius: 7,
    overflow: 'hidden',
    lineHeight: 15,
    fontWeight: 'bold',
    textAlign: 'center',
    color: ThemeColors.body,
    backgroundColor: 'rgba(255, 255, 255, 0.86)',
  },
});
