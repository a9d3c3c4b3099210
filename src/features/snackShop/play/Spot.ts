import {
  TycoonGameCustomerMotionType as Motion,
  type TycoonGameCustomer,
  type TycoonGameFood,
} from '@/api/tycoonGame';
import { createValue, type ObservableValue } from '@/platform/createValue';
import { createSprite } from '@/platform/sprite';
import { SCREEN_WIDTH } from '@/ui';
import { createFrames } from '@/ui/frames';
import { CELL, CUSTOMER, LINE, riseOf, sinkOf } from './layout';

export interface Visitor {
  customer: TycoonGameCustomer;
  order: readonly TycoonGameFood[];
}

const HOP = 16;
const MOST_FOODS = 5;

/** One food in a bubble: pale until it has been served, then with a mark. */
const createCell = () => ({
  sprite: createSprite(),
  food: createFrames(),
  mark: createFrames(-1),
});

/** A place in the line and whoever stands there, bubble and all. It moves without a redraw. */
export class Spot {
  readonly visitor: ObservableValue<Visitor>;
  readonly place = createSprite();
  readonly body = createSprite();
  readonly mood = createFrames(Motion.DEFAULT);
  readonly bubble = createSprite({ opacity: 0 });
  readonly arrow = createSprite();
  readonly cells = Array.from({ length: MOST_FOODS }, createCell);

  constructor(
    visitor: Visitor,
    readonly size = CUSTOMER,
  ) {
    this.visitor = createValue(visitor);
  }

  standAt(at: number) {
    this.place.set({ ...LINE[at], zIndex: LINE.length - at });
  }

  /** Beside the screen, until the shop opens. */
  standAside(at: number) {
    this.standAt(at);
    this.place.set({ x: this.place.get().x + SCREEN_WIDTH });
  }

  walkTo(at: number, duration: number) {
    this.place.set({ zIndex: LINE.length - at });
    void this.place.glide({ ...LINE[at] }, { duration, easing: 'cubicInOut' });
    void this.hop(duration);
  }

  /** Somebody new comes, out of sight. */
  welcome(visitor: Visitor) {
    this.mood.set(Motion.DEFAULT);
    this.bubble.set({ opacity: 0 });
    this.body.set({ y: 0, rotation: 0 });
    this.cells.forEach(({ food, mark }) => {
      food.set(0);
      mark.set(-1);
    });
    this.visitor.set(visitor);
    this.standAt(LINE.length - 1);
  }

  rise(duration: number) {
    void this.body.glide({ y: -riseOf(this.size) }, { duration, easing: 'springy' });
  }

  hide() {
    this.body.set({ y: sinkOf(this.size) });
  }

  sink(duration: number) {
    void this.body.glide({ y: sinkOf(this.size) }, { duration, easing: 'cubicIn' });
    // Those far back stand higher than the table.
    void this.place.glide({ opacity: 0 }, { duration, easing: 'cubicIn' });
  }

  ask() {
    this.pointAt(0, 0);
    this.bubble.set({ scale: 0.5 });
    void this.bubble.glide({ opacity: 1, scale: 1 }, { duration: 180, easing: 'springy' });
  }

  pointAt(at: number, duration = 110) {
    const x = (at - (this.visitor.get().order.length - 1) / 2) * CELL;
    void this.arrow.glide({ x }, { duration, easing: 'cubicOut' });
    void this.cells[at]?.sprite.glide({ scale: 1.2 }, { duration: 160, easing: 'springy' });
  }

  /** The food is there: what was pale gets its colours, and a mark. */
  mark(at: number, isRight: boolean) {
    const cell = this.cells[at];
    cell?.food.set(1);
    cell?.mark.set(isRight ? 0 : 1);
    cell?.sprite.set({ scale: 1.35 });
    void cell?.sprite.glide({ scale: 1 }, { duration: 240, easing: 'springy' });
  }

  chew() {
    this.body.set({ scaleX: 1.09, scaleY: 0.9 });
    void this.body.glide({ scaleX: 1, scaleY: 1 }, { duration: 240, easing: 'springy' });
  }

  /** Full and happy, or not at all. */
  async end(isHappy: boolean) {
    this.mood.set(isHappy ? Motion.GOOD : Motion.BAD);
    void this.bubble.glide({ opacity: 0, scale: 0.7 }, { duration: 130 });
    const y = -riseOf(this.size);
    if (isHappy) {
      if (await this.body.glide({ y: y - 34, scaleX: 1, scaleY: 1 }, { duration: 150, easing: 'cubicOut' }))
        void this.body.glide({ y }, { duration: 260, easing: 'springy' });
      return;
    }
    for (const rotation of [-7, 7, -5, 4, 0])
      if (!(await this.body.glide({ y, rotation, scaleX: 1, scaleY: 1 }, { duration: 70 }))) return;
  }

  /** Goes off to the left, behind the table. */
  leave(duration: number) {
    void this.body.glide({ y: 0 }, { duration, easing: 'cubicIn' });
    void this.place.glide({ x: -0.9 * CUSTOMER, opacity: 0 }, { duration, easing: 'cubicIn' });
  }

  private async hop(duration: number) {
    const quarter = duration / 4;
    for (const rotation of [-5, 5]) {
      if (!(await this.body.glide({ y: -HOP, rotation }, { duration: quarter, easing: 'cubicOut' }))) return;
      if (!(await this.body.glide({ y: 0, rotation: 0 }, { duration: quarter, easing: 'cubicIn' }))) return;
    }
  }
}
