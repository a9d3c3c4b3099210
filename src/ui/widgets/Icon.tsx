import createIconSet from '@expo/vector-icons/createIconSet';
import signs from '@/assets/icons.json';
import font from '@/assets/icons.ttf';
import type { IconProps } from './IconProps';

export type { IconName } from './IconProps';

const Sign = createIconSet(signs, 'icons', font);

/** A glyph. It says nothing to screen readers: the control around it has the name. */
export function Icon(props: IconProps) {
  return <Sign {...props} aria-hidden importantForAccessibility="no" />;
}
