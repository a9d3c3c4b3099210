import { ROUND_FONT } from '../theme';
import { StrokeText } from './StrokeText';
import type { StrokeTextProps } from './StrokeTextProps';

/** Large round letters with an outline, for titles and results of games, and for prizes. */
export const GameTitle = (props: StrokeTextProps) => (
  <StrokeText fontFamily={ROUND_FONT} strokeColor="#7A1FA8" align="center" {...props} />
);
