import { Overlay, type OverlayProps } from './Overlay';

const bare = { backgroundColor: 'transparent', boxShadow: 'none' };
const dimmed = { backgroundColor: 'rgba(0, 0, 0, 0.3)' };

/** An overlay that draws nothing but the dimming: its content brings its own look. */
export function CommonOverlay({ overlayStyle = bare, backdropStyle = dimmed, ...rest }: OverlayProps) {
  return <Overlay {...rest} overlayStyle={overlayStyle} backdropStyle={backdropStyle} />;
}
