import { createSprite } from '@/platform/sprite';
import { wobble } from './wobble';

const SHOWN = { opacity: 1 };
/** Still painted, but too faint to see: a picture that the device has never drawn would come a moment after the touch. */
const READY = { opacity: 0.004 };

/** A toy of two pictures that answers a finger in the same frame, without a redraw of the card. */
export function createSquishyToy(height: number) {
  const resting = createSprite(SHOWN);
  const pressed = createSprite(READY);
  let stop = () => {};
  return {
    resting,
    pressed,
    /** A toy without a second picture is squeezed itself. */
    press(hasPressedPicture: boolean) {
      stop();
      if (hasPressedPicture) {
        resting.set(READY);
        pressed.set(SHOWN);
      }
      stop = wobble(hasPressedPicture ? pressed : resting, height, -0.12);
    },
    letGo() {
      stop();
      pressed.set(READY);
      resting.set(SHOWN);
      stop = wobble(resting, height, 0.22);
    },
    stop: () => stop(),
  };
}
