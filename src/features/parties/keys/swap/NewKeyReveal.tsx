import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ASSET_CDN_URL, IMAGE_CDN_URL } from '@/api/config';
import { RARITY_INFO_ID } from '@/api/items/records';
import type { ExchangedItemInfo } from '@/api/secondAnniversary/records';
import { i18n } from '@/i18n';
import { haptics } from '@/platform/haptics';
import { createSprite, SpriteView } from '@/platform/sprite';
import {
  LongButton,
  MotionView,
  Picture,
  SCREEN_HEIGHT,
  SCREEN_WIDTH,
  TouchButton,
  useBusy,
  useSound,
} from '@/ui';
import { createShownFrame, FrameStack } from '@/ui/frames';
import { Caption } from '../Caption';
import { keyArt } from '../keyArt';

interface KeyRevealProps {
  item: ExchangedItemInfo;
  backgroundPath: string;
  /** Called by the button with which the player thanks for the key. */
  onClose: () => Promise<unknown>;
}

/** The picture of the key after each tap: it gets brighter now and then, not every time. */
const LOOKS = [1, 1, 2, 2, 2, 3, 3, 4, 4, 4, 4, 5, 5, 5];
const PICTURES = [1, 2, 3, 4, 5].map((number) => keyArt(`exchange/normal_keychange${number}.png`));
const lookAfter = (taps: number) => (LOOKS[taps] ?? 0) - 1;

const appear = [{ opacity: 0 }, {}];
const beat = [{}, { scale: 1.06 }];
const scatter = [{ opacity: 0, scale: 0.3 }, { at: 0.25 }, { opacity: 0, scale: 1.5 }];

/** The new key: fourteen taps make it shine, and then the player sees whether it is one key or ten. */
export function NewKeyReveal({ item, backgroundPath, onClose }: KeyRevealProps) {
  const taps = useRef(0);
  const [look] = useState(() => createShownFrame(lookAfter(0)));
  const [key] = useState(createSprite);
  const [flash] = useState(() => createSprite({ opacity: 0 }));
  const [isPolished, setIsPolished] = useState(false);
  const [isShining, setIsShining] = useState(false);
  const [isBusy, run] = useBusy();
  const tapSound = useSound(`${IMAGE_CDN_URL}/music/short_pop2.wav`);
  const isOne = item.amount === 1;

  const blaze = async () => {
    setIsPolished(true);
    await flash.glide({ opacity: 1, scale: 1.05 }, { duration: 1250 });
    // `glide` resolves to false if the player has left the screen meanwhile.
    if (!(await flash.glide({ scale: 1.1 }, { duration: 1250 }))) return;
    // Behind the light the dull key is replaced by the shining one.
    look.set(-1);
    setIsShining(true);
    void flash.glide({ opacity: 0, scale: 1 }, { duration: 1000 });
  };
  const handleTap = () => {
    if (taps.current === LOOKS.length) return;
    taps.current += 1;
    if (taps.current === LOOKS.length) return void blaze();
    tapSound.play();
    haptics.trigger('impactHeavy');
    look.set(lookAfter(taps.current));
    key.set({ scale: 1.1 });
    void key.glide({ scale: 1 }, { duration: 500 });
  };
  return (
    <MotionView frames={appear} duration={400} style={styles.stage}>
      <Picture source={backgroundPath} size={SCREEN_HEIGHT} contentFit="cover" style={styles.whole} />
      <View style={styles.middle}>
        <TouchButton label={i18n.t('KeyTap')} disabled={isPolished} onTouch={handleTap} style={styles.key}>
          <SpriteView sprite={key} style={styles.whole}>
            <FrameStack shownFrame={look} pictures={PICTURES} size={KEY} style={styles.whole} />
          </SpriteView>
          {isShining && (
            <MotionView frames={beat} duration={700} times={Infinity} alternate style={styles.whole}>
              <Picture source={item.imagePath} size={KEY} isPreloaded style={styles.whole} />
            </MotionView>
          )}
          <SpriteView sprite={flash} style={styles.whole} pointerEvents="none">
            <Picture
              source={`${ASSET_CDN_URL}/SecondAnniversary/icon/light4.png`}
              size={KEY}
              style={styles.light}
            />
            <Picture source={keyArt('exchange/key_white.png')} size={KEY} style={styles.whole} />
          </SpriteView>
        </TouchButton>
      </View>
      {!isPolished && (
        <MotionView frames={beat} duration={420} times={Infinity} alternate style={styles.hint}>
          <Caption text={i18n.t('KeyTap')} />
        </MotionView>
      )}
      {isShining && (
        <>
          {item.amount === 10 && (
            <MotionView
              frames={scatter}
              duration={800}
              delay={900}
              times={3}
              style={styles.sparks}
              pointerEvents="none"
            >
              <Picture
                source={`${IMAGE_CDN_URL}/draw/sparks_${RARITY_INFO_ID.LEGENDARY}.png`}
                size={240}
                style={styles.whole}
              />
            </MotionView>
          )}
          <MotionView frames={appear} duration={600} delay={1000} style={styles.title}>
            <Caption text={i18n.t(isOne ? 'KeyGotOne' : 'KeyGotTen')} size={0.055} />
          </MotionView>
          <MotionView frames={appear} duration={600} delay={1000} style={styles.foot}>
            <Caption text={i18n.t(isOne ? 'KeyShinesAgain' : 'KeyShineTogether')} size={0.03} />
            <LongButton
              text={i18n.t('KeyThanks')}
              isBusy={isBusy}
              onPress={() => void run(onClose)}
              containerStyle={styles.button}
            />
          </MotionView>
        </>
      )}
    </MotionView>
  );
}

const KEY = Math.min(0.6 * SCREEN_WIDTH, 400);

const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, zIndex: 20 },
  whole: { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' },
  middle: {
    ...StyleSheet.absoluteFill,
    paddingBottom: 0.05 * SCREEN_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  key: { width: KEY, height: KEY },
  light: { position: 'absolute', left: -0.35 * KEY, top: -0.35 * KEY, width: 1.7 * KEY, height: 1.7 * KEY },
  hint: { position: 'absolute', left: 20, right: 20, bottom: 0.17 * SCREEN_HEIGHT },
  sparks: {
    position: 'absolute',
    alignSelf: 'center',
    top: 0.475 * SCREEN_HEIGHT - KEY,
    width: 2 * KEY,
    height: 2 * KEY,
  },
  title: { position: 'absolute', left: 20, right: 20, top: 0.12 * SCREEN_HEIGHT },
  foot: {
    position: 'absolute',
    left: 20,
    right: 20,
    bottom: 0.09 * SCREEN_HEIGHT,
    gap: 20,
    alignItems: 'center',
  },
  button: { width: 240 },
});
