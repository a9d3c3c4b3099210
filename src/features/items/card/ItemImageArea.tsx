import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { hasRarity, ITEM_TYPE, type ItemMotion } from '@/api/items/records';
import { haptics } from '@/platform/haptics';
import { SpriteView } from '@/platform/sprite';
import { atOnce, Picture, useSound } from '@/ui';
import type { FidgetToShow } from './FidgetToShow';
import { Flurry } from './Flurry';
import { HandHint } from './HandHint';
import { createSquishyToy } from './createSquishyToy';

const SIZE = 200;
/** As it was on the shelf, from where most cards are opened. */
const TILE_SIZE = 53;

interface ItemImageAreaProps {
  item: FidgetToShow;
  /** At rest, then pressed; nothing until they have come. */
  itemMotions?: readonly ItemMotion[];
}

/** The large picture of a fidget. An owned one that can move is squashed under the finger. */
export function ItemImageArea({ item, itemMotions }: ItemImageAreaProps) {
  const isAlive = item.type === ITEM_TYPE.MOTION && item.count > 0;
  const [toy] = useState(() => createSquishyToy(SIZE));
  useEffect(() => toy.stop, [toy]);
  const [squeezes, setSqueezes] = useState(0);
  const [resting, pressed] = itemMotions ?? [];
  const squish = useSound(resting?.soundPath);
  const springBack = useSound(pressed?.soundPath);

  const handlePressIn = () => {
    toy.press(!!pressed);
    squish.play();
    haptics.trigger('impactHeavy');
    setSqueezes(squeezes + 1);
  };
  const handlePressOut = () => {
    toy.letGo();
    springBack.play();
  };
  return (
    <Pressable
      {...atOnce}
      role={isAlive ? 'button' : 'img'}
      aria-label={item.name}
      disabled={!isAlive}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
      pressRetentionOffset={1000}
      style={styles.band}
    >
      <SpriteView sprite={toy.resting} style={styles.frame}>
        <Picture
          source={resting?.imagePath ?? item.imagePath}
          size={SIZE}
          draftSize={TILE_SIZE}
          isSilhouette={item.count < 0}
          style={[styles.picture, item.count === 0 && styles.faded]}
        />
      </SpriteView>
      {pressed && (
        <SpriteView sprite={toy.pressed} style={styles.frame}>
          <Picture source={pressed.imagePath} size={SIZE} style={styles.picture} />
        </SpriteView>
      )}
      {isAlive && hasRarity(item.rarityInfoId) && <Flurry item={item} squeezes={squeezes} />}
      {isAlive && squeezes === 0 && <HandHint />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  band: {
    height: SIZE,
    alignSelf: 'stretch',
    alignItems: 'center',
    touchAction: 'none',
  } as ViewStyle,
  frame: { position: 'absolute', top: 0, width: SIZE, height: SIZE },
  picture: { width: SIZE, height: SIZE },
  faded: { opacity: 0.2 },
});
