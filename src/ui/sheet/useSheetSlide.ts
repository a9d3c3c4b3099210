import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, type GestureResponderEvent, type ViewProps } from 'react-native';
import { createSprite } from '@/platform/sprite';
import { unclaimedTouch } from '@/platform/unclaimedTouch';
import { createSheetDrag } from './createSheetDrag';

const RISE = { duration: 300 };
const FALL = { duration: 100 };

/** Moves the sheet, with a finger or as an animation, without a redraw. `onGone` is called when it is out of sight. */
export function useSheetSlide(height: number, onGone: () => void) {
  const [slide] = useState(() => createSlide(height));
  const tellGone = useEffectEvent(onGone);
  useEffect(() => slide.open(() => tellGone()), [slide]);
  return slide;
}

function createSlide(height: number) {
  const sheet = createSprite({ y: height });
  const dimming = createSprite();
  let isClosing = false;
  let tellGone = () => {};

  const rise = () => {
    if (isClosing) return;
    void sheet.glide({ y: 0 }, RISE);
    void dimming.glide({ opacity: 1 }, RISE);
  };
  const fall = async () => {
    if (isClosing) return;
    isClosing = true;
    void dimming.glide({ opacity: 0 }, FALL);
    if (await sheet.glide({ y: height }, FALL)) tellGone();
  };
  const close = () => void fall();
  const follow = (y: number) => {
    if (isClosing) return;
    sheet.set({ y });
    dimming.set({ opacity: Math.max(0, 1 - y / height) });
  };
  const drag = createSheetDrag({ onMove: follow, onClose: close, onSpringBack: rise });

  const begin = ({ nativeEvent: { pageY, timestamp } }: GestureResponderEvent) =>
    drag.begin(pageY, timestamp);
  const move = ({ nativeEvent: { pageY, timestamp } }: GestureResponderEvent) => drag.move(pageY, timestamp);
  const release = ({ nativeEvent: { timestamp } }: GestureResponderEvent) => drag.release(timestamp);
  const cancel = () => drag.cancel();
  const handle: ViewProps =
    Platform.OS === 'web'
      ? {
          onStartShouldSetResponder: () => !isClosing,
          onResponderTerminationRequest: () => false,
          onResponderGrant: begin,
          onResponderMove: move,
          onResponderRelease: release,
          onResponderTerminate: cancel,
        }
      : {
          ...unclaimedTouch,
          onTouchStart: (event) => event.nativeEvent.touches.length === 1 && begin(event),
          onTouchMove: move,
          onTouchEnd: release,
          onTouchCancel: cancel,
        };
  const open = (onGone: () => void) => {
    tellGone = onGone;
    rise();
  };
  return { sheet, dimming, handle, open, close };
}
