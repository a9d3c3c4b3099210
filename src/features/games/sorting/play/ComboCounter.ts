import { createSprite } from '@/platform/sprite';
import { SCREEN_WIDTH } from '@/ui';
import { createShownFrame } from '@/ui/frames';
import { boxLeftOf, layoutCombo } from './layoutCombo';

const PULSE_MS = 500;

/** "128 COMBO". There is room for four digits from the start, so that a new number needs no redraw. */
export class ComboCounter {
  readonly place = createSprite({ opacity: 0, scale: 1.1 });
  readonly pulse = createSprite();
  readonly word = createSprite();
  readonly digits = Array.from({ length: 4 }, () => ({
    sprite: createSprite(),
    // Frame 7 shows the digit 7, frame -1 nothing.
    frames: createShownFrame(-1),
  }));
  private shownAt = 0;

  show(count: number, now: number) {
    const layout = layoutCombo(count);
    if (!layout) return this.hide();
    this.digits.forEach(({ sprite, frames }, at) => {
      const entry = layout.digits[at];
      frames.set(entry?.digit ?? -1);
      if (entry) sprite.set({ x: boxLeftOf(entry) });
    });
    this.word.set({ x: layout.wordLeft });
    this.place.set({ opacity: 1, x: (SCREEN_WIDTH - layout.width) / 2 });
    this.shownAt = now;
  }

  /** Shows each new number a little larger for a moment. */
  draw(now: number) {
    this.pulse.set({ scale: 1 + 0.2 * Math.max(0, 1 - (now - this.shownAt) / PULSE_MS) });
  }

  hide() {
    this.place.set({ opacity: 0 });
  }
}
