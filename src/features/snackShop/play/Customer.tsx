import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { TycoonGameCustomerMotionType as Motion, type TycoonGameInfo } from '@/api/tycoonGame';
import { SpriteView } from '@/platform/sprite';
import { MotionView } from '@/ui';
import { FrameStack } from '@/ui/frames';
import { customerPlace } from './layout';
import { OrderBubble } from './OrderBubble';
import type { Spot } from './Spot';

const MOODS = [Motion.DEFAULT, Motion.GOOD, Motion.BAD];
const breathe = [{}, { scaleY: 1.035, y: -3 }];

/** Whoever stands on a place in the line, with all their moods and with what they will ask for. */
export function Customer({ spot, ui }: { spot: Spot; ui: TycoonGameInfo['tycoonGameUi'] }) {
  const { customer, order } = useSyncExternalStore(spot.visitor.subscribe, spot.visitor.get);
  const { tycoonGameCustomerMotions: motions } = customer;
  return (
    <SpriteView sprite={spot.place} style={customerPlace(spot.size)} pointerEvents="none">
      <SpriteView sprite={spot.body} style={styles.whole}>
        <MotionView
          frames={breathe}
          // Not all in the same beat.
          duration={620 + 40 * (customer.id % 5)}
          times={Infinity}
          alternate
          style={styles.whole}
        >
          <FrameStack
            frames={spot.mood}
            pictures={MOODS.map((mood) => motions.find(({ type }) => type === mood)?.imagePath)}
            size={spot.size}
            style={styles.whole}
          />
        </MotionView>
      </SpriteView>
      <OrderBubble spot={spot} order={order} ui={ui} />
    </SpriteView>
  );
}

const styles = StyleSheet.create({ whole: { width: '100%', height: '100%' } });
