import { createValue } from '@/platform/createValue';
import { createSprite, type Sprite } from '@/platform/sprite';
import type { Stair, StairType } from '../rules/Stair';
import { placeOf } from './layout';

/** What stairs are put together from, in the order in which it is drawn. */
export const LOOKS = ['common', 'cloud', 'broken', 'blinking', 'spike', 'coin', 'coinBonus'] as const;
export type Look = (typeof LOOKS)[number];

/** The last one can go by itself. */
const LOOKS_OF: Readonly<Record<StairType, readonly Look[]>> = {
  Void: [],
  Common: ['common'],
  Cloud: ['cloud'],
  Broken: ['broken'],
  Blinking: ['blinking'],
  Spiky: ['common', 'spike'],
  Coin: ['common', 'coin'],
  CoinBonus: ['common', 'coinBonus'],
};

/** As many as are mostly in sight; when there are more, more are made. */
const USUAL: Readonly<Record<Look, number>> = {
  common: 36,
  cloud: 8,
  broken: 7,
  blinking: 6,
  spike: 8,
  coin: 6,
  coinBonus: 1,
};

interface Shown {
  stair: Stair;
  views: readonly { look: Look; sprite: Sprite }[];
}

/**
 * The views of all stairs. Those that have left the sight are used again for those that come into it: a slow phone
 * has no time to make new ones in the middle of a jump.
 */
export class StairViews {
  readonly sprites = createValue(
    Object.fromEntries(
      LOOKS.map((look) => [look, Array.from({ length: USUAL[look] }, hidden)]),
    ) as unknown as Readonly<Record<Look, readonly Sprite[]>>,
  );
  private readonly free = Object.fromEntries(
    LOOKS.map((look) => [look, [...this.sprites.get()[look]]]),
  ) as unknown as Record<Look, Sprite[]>;
  private shown = new Map<number, Shown>();
  private blinking: { stair: Stair; sprite: Sprite }[] = [];

  show(stairs: readonly Stair[]) {
    const before = this.shown;
    this.shown = new Map();
    const isNew = stairs.filter((stair) => {
      const known = before.get(stair.id);
      if (known?.stair !== stair) return true;
      this.shown.set(stair.id, known);
      before.delete(stair.id);
      return false;
    });
    // They stay where they are, out of sight, until they are needed.
    for (const { views } of before.values())
      for (const { look, sprite } of views) this.free[look].push(sprite);
    for (const stair of isNew) this.shown.set(stair.id, { stair, views: this.build(stair) });
    this.blinking = [...this.shown.values()].flatMap(({ stair, views: [view] }) =>
      stair.blink && view ? { stair, sprite: view.sprite } : [],
    );
  }

  /** Calls with each stair that comes and goes, and what shows it. */
  eachBlinking(draw: (stair: Stair, sprite: Sprite) => void) {
    for (const { stair, sprite } of this.blinking) draw(stair, sprite);
  }

  /** The stair itself, or what lies on it, is gone. */
  hide({ id }: Stair) {
    this.shown.get(id)?.views.at(-1)?.sprite.set({ opacity: 0 });
  }

  private build(stair: Stair) {
    return LOOKS_OF[stair.type].map((look) => {
      const sprite = this.free[look].pop() ?? this.add(look);
      sprite.set({ ...placeOf(stair), opacity: 1 });
      return { look, sprite };
    });
  }

  private add(look: Look): Sprite {
    const sprite = hidden();
    const all = this.sprites.get();
    this.sprites.set({ ...all, [look]: [...all[look], sprite] });
    return sprite;
  }
}

const hidden = () => createSprite({ opacity: 0 });
