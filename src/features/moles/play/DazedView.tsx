import { StyleSheet } from 'react-native';
import type { MoleUiResources } from '@/api/moleGame';
import { SpriteView } from '@/platform/sprite';
import { Picture } from '@/ui';
import { FrameStack } from '@/ui/frames';
import { MESSAGE, STARS } from './layout';
import type { MoleScene } from './MoleScene';

/** After the wrong one: the field goes grey, and everybody sees why the hammer rests. */
export const DazedView = ({ scene, pictures }: { scene: MoleScene; pictures: MoleUiResources }) => (
  <>
    <SpriteView sprite={scene.haze} style={styles.haze} pointerEvents="none" />
    <SpriteView sprite={scene.stars} style={styles.stars} pointerEvents="none">
      <Picture source={pictures.dazedImage} size={STARS} isReady style={styles.whole} />
    </SpriteView>
    <SpriteView sprite={scene.message} style={styles.message} pointerEvents="none">
      <FrameStack
        frames={scene.words}
        pictures={pictures.zodavMessages}
        size={MESSAGE.width}
        style={styles.whole}
      />
    </SpriteView>
  </>
);

const styles = StyleSheet.create({
  haze: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(88, 88, 112, 0.55)' },
  stars: { position: 'absolute', left: -STARS / 2, top: -STARS / 2, width: STARS, height: STARS },
  message: { position: 'absolute', left: -MESSAGE.width / 2, top: -MESSAGE.height, ...MESSAGE },
  whole: { width: '100%', height: '100%' },
});
