import { createSprite, createSpriteText, type Sprite } from '@/platform/sprite';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { createFrames, type Frames } from '@/ui/frames';
import { HoleStatus, type Hole } from '../rules/Hole';
import { HOLES, type MoleEvent, type MoleRound } from '../rules/MoleRound';
import { CHARACTER, HOLE, placeOf, TIME } from './layout';
import { characterAt, hammerAt } from './motions';
import type { CastPictures } from './pictures';

/** What moves in and over a hole. */
export interface HoleSprites {
  character: Sprite;
  picture: Frames;
  hammer: Sprite;
  hitMark: Sprite;
  coin: Sprite;
}

const createHoleSprites = (): HoleSprites => ({
  character: createSprite({ opacity: 0 }),
  picture: createFrames(-1),
  hammer: createSprite({ opacity: 0 }),
  hitMark: createSprite({ opacity: 0 }),
  coin: createSprite({ opacity: 0 }),
});

/** In the order of the magician's pictures. */
export const MAGICIAN = { normal: 0, hit: 1, miss: 2 } as const;

/** A number that jumps when it changes. */
const createCounter = () => ({ text: createSpriteText('0'), sprite: createSprite() });

/** What the screen shows of a round. It moves views and never draws them anew. */
export class MoleScene {
  readonly holes = Array.from({ length: HOLES }, createHoleSprites);
  readonly time = createSprite();
  readonly points = createCounter();
  readonly pop = createCounter();
  readonly magician = createSprite({ opacity: 0, scale: 0.8, rotation: -360 });
  readonly mood = createFrames(MAGICIAN.normal);
  /** Over the whole field while no hit counts. */
  readonly haze = createSprite({ opacity: 0 });
  readonly stars = createSprite({ opacity: 0 });
  readonly message = createSprite({ opacity: 0 });
  readonly words = createFrames(-1);
  readonly pumpkin = createSprite();

  private readonly busy = new Set<Hole>();
  private isDazed = false;

  constructor(
    private readonly pictures: CastPictures,
    private readonly messageCount: number,
  ) {}

  /** The moment of the round: before every drawn frame. */
  draw(round: MoleRound) {
    this.time.set({ x: -TIME.width * round.progress });
    for (const hole of this.busy) {
      const sprites = this.holes[hole.index];
      sprites?.character.set(characterAt(hole, round.now));
      if (hole.status !== HoleStatus.UP) sprites?.hammer.set(hammerAt(hole, round.now));
      if (hole.status === HoleStatus.READY) this.busy.delete(hole);
    }
    if (round.isDazed) this.stars.set({ rotation: round.now * 0.4 });
    else if (this.isDazed) this.wakeUp();
  }

  handle(event: MoleEvent, round: MoleRound) {
    if (event.type === 'timeUp' || event.type === 'free') return;
    const { hole } = event;
    const sprites = this.holes[hole.index];
    if (!sprites || !hole.character) return;
    this.busy.add(hole);
    if (event.type === 'up')
      return sprites.picture.set(this.pictures.frameOf(hole.character, hole.hasPop ? 'pop' : 'up'));
    sprites.picture.set(this.pictures.frameOf(hole.character, 'hit'));
    this.flash(sprites.hitMark);
    const { side, x, y } = placeOf(hole.index);
    this.nudgeMagician(side);
    this.mood.set(event.type === 'monster' ? MAGICIAN.hit : MAGICIAN.miss);
    if (event.type === 'zodav') {
      if (round.isDazed) this.daze(x, y);
      return;
    }
    count(this.points, round.points);
    if (!hole.hasPop) return;
    count(this.pop, round.pop);
    sprites.coin.set({ y: 0, scale: 1, opacity: 1 });
    void sprites.coin.glide(
      { y: -0.7 * CHARACTER, scale: 1.3, opacity: 0 },
      { duration: 500, easing: 'cubicOut' },
    );
  }

  /** Turns round once while it grows. */
  async bringMagician() {
    await this.magician.glide({ opacity: 1, scale: 1, rotation: 0 }, { duration: 300, easing: 'springy' });
  }

  /** Out of the hole in the middle, where the last mole has been. */
  async raisePumpkin() {
    await this.pumpkin.glide(
      { y: -(CHARACTER + HOLE.height / 2) },
      { duration: 1500, delay: 500, easing: 'springy' },
    );
  }

  private flash(mark: Sprite) {
    mark.set({ scale: 0.4, opacity: 1 });
    void mark.glide({ scale: 1.1, opacity: 0 }, { duration: 260, easing: 'cubicOut' });
  }

  private nudgeMagician(side: number) {
    this.magician.set({ x: side * 0.05 * SCREEN_WIDTH, y: 0.03 * SCREEN_HEIGHT, scale: 1.08 });
    void this.magician.glide({ x: 0, y: 0, scale: 1 }, { duration: 160, easing: 'cubicOut' });
  }

  private daze(x: number, y: number) {
    this.isDazed = true;
    this.haze.set({ opacity: 1 });
    this.stars.set({ x, y: y - 0.35 * CHARACTER, opacity: 1 });
    this.words.set(Math.floor(Math.random() * this.messageCount));
    this.message.set({ x, y: y - 0.1 * SCREEN_HEIGHT, scale: 0.5, opacity: 1 });
    void this.message.glide({ scale: 1 }, { duration: 180, easing: 'springy' });
  }

  private wakeUp() {
    this.isDazed = false;
    for (const sprite of [this.haze, this.stars, this.message])
      void sprite.glide({ opacity: 0 }, { duration: 100 });
  }
}

function count({ text, sprite }: MoleScene['points'], amount: number) {
  text.set(String(amount));
  sprite.set({ scale: 1.25 });
  void sprite.glide({ scale: 1 }, { duration: 120, easing: 'cubicOut' });
}
