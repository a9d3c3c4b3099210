import { Overlay, type OverlayProps } from './Overlay';

const bare = { backgroundColor: 'transparent', boxShadow: 'none' };

/** An overlay that draws nothing but the dimming: its content brings its own look. */
export const CommonOverlay = ({ overlayStyle = bare, ...rest }: OverlayProps) => (
  <Overlay {...rest} overlayStyle={overlayStyle} />
);
