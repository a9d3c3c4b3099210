import type { ViewProps } from 'react-native';
import { setLooseTimeout } from './setLooseTimeout';
import { takeTouch } from './takeTouch';

/** Nobody sees something new and presses it sooner. */
const SETTLING_MS = 350;

/** When a shield may fall: some time after what it lies over could be seen, and never under a finger. */
export function createShield() {
  let isHeld = false;
  let fall: (() => void) | undefined;
  const letGo = () => {
    isHeld = false;
    // A mouse presses what lies there when it has been let go.
    setTimeout(() => !isHeld && fall?.());
  };
  const props: ViewProps = {
    onStartShouldSetResponder: () => true,
    onResponderGrant: () => void (isHeld = true),
    onResponderRelease(event) {
      takeTouch(event);
      letGo();
    },
    onResponderTerminate: letGo,
  };
  return {
    props,
    /** Answers how to forget it. */
    raise(onFall: () => void) {
      let callOff: (() => void) | undefined;
      const settle = () => {
        fall = onFall;
        if (!isHeld) onFall();
      };
      // A long screen is drawn longer than a finger needs to come back: the time counts from the end of its first frame.
      const frame = requestAnimationFrame(() => {
        const drawn = setTimeout(() => (callOff = setLooseTimeout(settle, SETTLING_MS)));
        callOff = () => clearTimeout(drawn);
      });
      return () => {
        cancelAnimationFrame(frame);
        callOff?.();
        fall = undefined;
      };
    },
  };
}
