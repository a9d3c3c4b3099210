import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AquariumDrawResources } from '@/api/aquarium/records';
import { i18n } from '@/i18n';
import { haptics } from '@/platform/haptics';
import { isKoreanEdition } from '@/platform/locale/contract';
import { useAuth } from '@/session';
import { MotionView, Picture, SCREEN_HEIGHT, TouchButton, useSound } from '@/ui';
import { createShownFrame, FrameStack } from '@/ui/frames';
import { ICE_SOUNDS } from '../sounds';

interface DrawIceComponentProps {
  /** The whole block, then the cracked one. */
  changeAssets: readonly string[];
  AquariumDrawAsset: AquariumDrawResources['AquariumDrawAsset'];
  /** The bubbles have gone: the ice may rise. */
  isShipMoveEnd: boolean;
  onBreak: () => void;
}

const RISE_MS = 960;
const BREAK_MS = 1000;
const rise = [{}, { y: -0.3 * SCREEN_HEIGHT, scale: 1.5 }, { y: -0.04 * SCREEN_HEIGHT, scale: 3 }];
const shake = [{}, { at: 0.3, x: 0.01 * SCREEN_HEIGHT }, { at: 0.6, x: -0.01 * SCREEN_HEIGHT }, {}];
const appear = [{ opacity: 0 }, {}];

/**
 * The ice with a new sea friend in it. The ice comes up, and the first touch breaks it. Until the screen is white, further
 * touches shake it.
 */
export function DrawIceComponent({
  changeAssets,
  AquariumDrawAsset,
  isShipMoveEnd,
  onBreak,
}: DrawIceComponentProps) {
  const regionCode = useAuth((state) => state.regionCode);
  const [frames] = useState(() => createShownFrame());
  const [touches, setTouches] = useState(0);
  const [hasRisen, setHasRisen] = useState(false);
  const sounds = [
    useSound(ICE_SOUNDS[0]),
    useSound(ICE_SOUNDS[1]),
    useSound(ICE_SOUNDS[2]),
    useSound(ICE_SOUNDS[3]),
  ];
  if (!isShipMoveEnd) return null;

  const handleTouch = () => {
    setTouches(touches + 1);
    sounds[Math.min(touches, sounds.length - 1)]?.play();
    haptics.trigger('impactHeavy');
    frames.set(1);
  };
  const hint = isKoreanEdition(regionCode) ? AquariumDrawAsset.touch : AquariumDrawAsset.touchUS;
  return (
    <>
      <View style={styles.stage} pointerEvents="box-none">
        <MotionView frames={rise} duration={RISE_MS} onEnd={() => setHasRisen(true)} style={styles.ice}>
          <MotionView frames={shake} duration={50} easing="linear" play={touches}>
            <TouchButton label={i18n.t('LabelIce')} onTouch={handleTouch}>
              {/* `size`: the ice grows to three times its size, and must stay sharp. */}
              <FrameStack shownFrame={frames} pictures={changeAssets} size={3 * ICE} style={styles.block} />
            </TouchButton>
          </MotionView>
        </MotionView>
        {hasRisen && touches === 0 && (
          <MotionView frames={appear} duration={300} pointerEvents="none" style={styles.hint}>
            <Picture source={hint} size={HINT} style={styles.hintPicture} />
          </MotionView>
        )}
      </View>
      {touches > 0 && (
        <MotionView
          frames={appear}
          duration={BREAK_MS}
          onEnd={onBreak}
          pointerEvents="none"
          style={styles.white}
        />
      )}
    </>
  );
}

const STAGE = 0.5 * SCREEN_HEIGHT;
const ICE = 0.14 * SCREEN_HEIGHT;
const HINT = 0.33 * SCREEN_HEIGHT;

const styles = StyleSheet.create({
  stage: {
    position: 'absolute',
    top: (SCREEN_HEIGHT - STAGE) / 2,
    alignSelf: 'center',
    width: STAGE,
    height: STAGE,
    alignItems: 'center',
  },
  ice: { position: 'absolute', top: 0.185 * SCREEN_HEIGHT, width: ICE, height: ICE },
  block: { width: ICE, height: ICE },
  hint: { position: 'absolute', top: 0.45 * SCREEN_HEIGHT },
  hintPicture: { width: HINT, height: 0.1 * SCREEN_HEIGHT },
  white: { ...StyleSheet.absoluteFill, backgroundColor: '#FFFFFF' },
});
