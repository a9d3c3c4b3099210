import { useRef } from 'react';
import type { View } from 'react-native';
import type { Point } from './cells';

interface Inset {
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
}

/**
 * A view on which things are dropped: `<View {...zone.props}>`. Call `measure` when a drag starts, in case the view has
 * moved since it was laid out; then `has` tells whether a finger is over it. Below zero, an inset makes the zone larger.
 */
export function useDropZone({ top = 0, bottom = 0, left = 0, right = 0 }: Inset = {}) {
  const view = useRef<View>(null);
  const box = useRef({ x: 0, y: 0, width: 0, height: 0 });
  const measure = () =>
    view.current?.measureInWindow((x, y, width, height) => (box.current = { x, y, width, height }));
  return {
    props: { ref: view, onLayout: measure },
    measure,
    has(point: Point) {
      const { x, y, width, height } = box.current;
      return (
        point.x >= x + left &&
        point.x <= x + width - right &&
        point.y >= y + top &&
        point.y <= y + height - bottom
      );
    },
  };
}
