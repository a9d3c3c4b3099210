import { useEffect, useRef, useState } from 'react';
import { createSpriteText, startFrameLoop } from '@/platform/sprite';

const COUNT_MS = 900;

/**
 * A number that counts up from `first` to `value`. Later it counts up whenever `value` grows, and jumps when `value` shrinks.
 * Counting does not render the component anew.
 */
export function useCountingText(value: number, first = value) {
  const [text] = useState(() => createSpriteText(String(first)));
  const shown = useRef(first);
  useEffect(() => {
    const from = shown.current;
    const show = (next: number) => {
      shown.current = next;
      text.set(String(next));
    };
    if (value <= from) return show(value);
    let time = 0;
    const stop = startFrameLoop((elapsed) => {
      time += elapsed;
      const left = Math.max(0, 1 - time / COUNT_MS);
      show(Math.round(value - (value - from) * left ** 3));
      if (left === 0) stop();
    });
    return stop;
  }, [text, value]);
  return text;
}
