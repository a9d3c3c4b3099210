import { ROUND_FONT } from '../theme';
import { StrokeText } from './StrokeText';
import type { StrokeTextProps } from './StrokeTextProps';

/** Large round letters with a deep rim: what a game or a prize has to say. */
export const GameTitle = (props: StrokeTextProps) => (
  <StrokeText fontFamily={ROUND_FONT} strokeColor="#7A1FA8" align="center" {...props} />
);
