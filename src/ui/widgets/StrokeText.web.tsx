import type { TextStyle } from 'react-native';
import { DISPLAY_FONT } from '../theme';
import { FontText } from './FontText';
import type { StrokeTextProps } from './StrokeTextProps';

export function StrokeText({
  text,
  color = '#FFFFFF',
  strokeColor = '#000000',
  strokeWidth = 0,
  fontSize = 14,
  fontFamily = DISPLAY_FONT,
  align,
  numberOfLines,
  style,
}: StrokeTextProps) {
  const outlined: TextStyle = {
    color,
    fontSize,
    fontWeight: 'bold',
    textAlign: align,
    WebkitTextStroke: `${strokeWidth}px ${strokeColor}`,
    paintOrder: 'stroke fill',
    strokeLinejoin: 'round',
  };
  return (
    <FontText font={fontFamily} numberOfLines={numberOfLines} style={[outlined, style]}>
      {text}
    </FontText>
  );
}
