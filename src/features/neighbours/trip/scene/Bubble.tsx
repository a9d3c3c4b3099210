import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { Bobbing, MotionView, Picture, PressableOpacity, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { DRAG_COPY_SIZE, type Point } from '@/ui/drag';
import { PHASE_MS, type TripPhase, type Traveller } from '../flight/BubbleTrip';
import { Glow } from './Glow';
import { BUBBLE_SIZE, BUBBLE_TOP, tripPicture } from './layout';

const FIDGET = BUBBLE_SIZE * 0.52;

const blow = [{ scale: 0.1, opacity: 0 }, { at: 0.7, scale: 1.06 }, {}];
const burst = [{}, { scale: 1.3, opacity: 0 }];
const still = [{}, {}];
/** How the bubble bounces before it flies up, turns round or opens. */
const bounce = [{}, { y: 28, scaleX: 1.05, scaleY: 0.95 }, { y: -28, scaleX: 0.96, scaleY: 1.04 }, {}];
const breathe = [
  { scaleX: 1.012, scaleY: 0.988 },
  { scaleX: 0.988, scaleY: 1.012 },
];
const hopOut = [
  {},
  { at: 0.3, y: -0.06 * SCREEN_HEIGHT },
  { y: 0.42 * SCREEN_HEIGHT, scale: 0.25, opacity: 0 },
];
const HOP_AFTER_MS = 120;

interface BubbleProps {
  phase: TripPhase;
  traveller: Traveller | undefined;
  /** The upper left corner of the dragged picture when the finger let go of it. */
  from: Point | undefined;
  onPress: () => void;
}

/** The soap bubble with the fidget that sits in it. */
export function Bubble({ phase, traveller, from, onPress }: BubbleProps) {
  // `parting`: the player has seen the souvenir, and the next bubble is not there yet.
  const isOpen = phase === 'leaving' || phase === 'unpacked' || phase === 'parting';
  const isBouncing = phase === 'starting' || phase === 'turning' || phase === 'opening';
  const hasLanded = phase === 'landed';
  // The first bubble is there when the screen opens; a new one is blown only after one has burst.
  const [hasBurst, setHasBurst] = useState(isOpen);
  if (isOpen && !hasBurst) setHasBurst(true);
  const shell = isOpen ? burst : blow;
  const shellMs = isOpen ? 260 : 700;
  return (
    <View style={styles.place} pointerEvents="box-none">
      <PressableOpacity
        activeOpacity={0.9}
        disabled={!hasLanded}
        onPress={onPress}
        aria-label={i18n.t(hasLanded ? 'touchBubble' : 'LabelBubble')}
      >
        <Bobbing isBobbing height={14} duration={2000}>
          <MotionView
            frames={isBouncing ? bounce : still}
            duration={1000}
            times={isBouncing ? Infinity : 1}
            style={styles.bubble}
          >
            {(hasLanded || phase === 'boarding') && <Glow key={phase} isEndless={hasLanded} />}
            <MotionView frames={shell} duration={shellMs} play={hasBurst} style={styles.layer}>
              <Picture source={tripPicture('bubbleB.png')} size={BUBBLE_SIZE} style={styles.layer} />
            </MotionView>
            {traveller && <Passenger traveller={traveller} from={from} isLeaving={phase === 'leaving'} />}
            <MotionView frames={shell} duration={shellMs} play={hasBurst} style={styles.layer}>
              <MotionView frames={breathe} duration={1300} times={Infinity} alternate style={styles.layer}>
                <Picture source={tripPicture('bubbleF.png')} size={BUBBLE_SIZE} style={styles.layer} />
              </MotionView>
            </MotionView>
          </MotionView>
        </Bobbing>
      </PressableOpacity>
    </View>
  );
}

interface PassengerProps {
  traveller: Traveller;
  from: Point | undefined;
  isLeaving: boolean;
}

/** The fidget: flies in from the finger, sways a little, and hops out into the strip of fidgets. */
function Passenger({ traveller: { itemId, imagePath }, from, isLeaving }: PassengerProps) {
  const flyIn = from
    ? [
        {
          x: from.x + DRAG_COPY_SIZE / 2 - SCREEN_WIDTH / 2,
          y: from.y + DRAG_COPY_SIZE / 2 - BUBBLE_TOP - BUBBLE_SIZE / 2,
          scale: DRAG_COPY_SIZE / FIDGET,
        },
        {},
      ]
    : still;
  return (
    <MotionView
      key={itemId}
      frames={isLeaving ? hopOut : flyIn}
      duration={isLeaving ? PHASE_MS.leaving - HOP_AFTER_MS : 420}
      delay={isLeaving ? HOP_AFTER_MS : 0}
      easing={isLeaving ? 'ease' : 'springy'}
    >
      <MotionView frames={[{ rotation: -4 }, { rotation: 4 }]} duration={1700} times={Infinity} alternate>
        <Picture source={imagePath} size={FIDGET} placeholderSize={DRAG_COPY_SIZE} style={styles.fidget} />
      </MotionView>
    </MotionView>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, top: BUBBLE_TOP, alignItems: 'center' },
  bubble: { width: BUBBLE_SIZE, height: BUBBLE_SIZE, alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute', width: BUBBLE_SIZE, height: BUBBLE_SIZE },
  fidget: { width: FIDGET, height: FIDGET },
});
