import type { ViewProps } from 'react-native';

/**
 * For phones: lets a view keep touches from the views around it without becoming their responder. The view's window can close
 * before the finger is lifted, as when a sheet is dragged out of sight. Android then never reports the end of the touch, React
 * goes on waiting for its responder to hear of it, and the player's next tap does nothing.
 */
export const unclaimedTouch: ViewProps = {
  onStartShouldSetResponder(event) {
    event.stopPropagation();
    return false;
  },
};
