import { createSprite } from '@/platform/sprite';
import { createShownFrame, type ShownFrame } from '@/ui/frames';
import { createPointsCounter, clockShakeAt, type GameClock } from '@/ui/game';
import type { CharacterKind, GameCharacter } from '../rules/GameCharacter';
import { PLAY_MS, type SortingEvent, type SortingPlay } from '../rules/SortingPlay';
import { ComboCounter } from './ComboCounter';
import { SCOOP, TIMER } from './layout';

/** In the order in which `characterPictures` lists each character's pictures. */
const MOODS = ['normal', 'good', 'bad'] as const;
type Mood = (typeof MOODS)[number];

/** The index of a picture in `characterPictures`: two characters of the left, two of the right, one for the bonus. */
function faceOf(kind: CharacterKind, mood: Mood) {
  const one = kind === 'popping' ? 4 : (kind.direction === 'left' ? 0 : 2) + kind.imageIdx;
  return one * MOODS.length + MOODS.indexOf(mood);
}

/** No picture: for characters that wait in the scoop or are gone. */
const NO_FACE = -1;

const createHalf = () => ({
  /** At rest and pressed. */
  button: createShownFrame(),
  /** Picture 0 shows the first character that belongs on this side; picture 1, in the bonus wave, the wave's only one. */
  sample: createShownFrame(),
  /** Hidden until the second character of this side joins. */
  secondSample: createSprite({ opacity: 0, scale: 0.2 }),
});
export type Half = ReturnType<typeof createHalf>;

const BACKGROUNDS = { basic: 0, feverTime: 1, poppingTime: 2 } as const;
const FEVER_TITLE_MS = 800;
const POPPING_TITLE_MS = 2000;
/** How far the scoop comes into the picture, and how far it dips when a character is sorted. */
const OUT = 0.9 * SCOOP.height;
const DIP = 0.1 * SCOOP.height;
const DIP_MS = 100;
const SWOLLEN = 1.2;
const SWOLLEN_MS = 500;
/** The `zIndex` of the first character. Each later one has one less; no play has so many that it gets below zero. */
const TOP = 2000;

/** What the screen shows of a play. It moves views without rendering components again. */
export class SortingScene {
  readonly background = createShownFrame();
  readonly scoop = createSprite();
  readonly halves = { left: createHalf(), right: createHalf() } as const;
  readonly time = createSprite();
  readonly alarm = createSprite();
  readonly combo = new ComboCounter();
  readonly feverTitle = createSprite({ opacity: 0 });
  readonly poppingTitle = createSprite({ opacity: 0 });
  readonly points = createPointsCounter();
  /** Which of their pictures the characters show. */
  readonly faces: ReadonlyMap<GameCharacter, ShownFrame>;

  private released = 0;
  private isFeverTitleShown = false;
  private sortedAt = -Infinity;
  private swollen: GameCharacter | undefined;

  constructor(
    private readonly play: SortingPlay,
    private readonly clock: Pick<GameClock, 'after' | 'now'>,
  ) {
    this.faces = new Map(play.characters.map((character) => [character, createShownFrame(NO_FACE)]));
  }

  /**
   * Shows the play as it is now; to be called before every drawn frame. Reactions to a tap are computed here, too, instead of
   * by `glide`: browsers begin a `glide` too slowly for quick taps.
   */
  draw(dt: number) {
    const now = this.clock.now();
    this.time.set({ x: -TIMER.width * Math.min(1, this.play.elapsed / PLAY_MS) });
    this.alarm.set({ rotation: clockShakeAt(PLAY_MS - this.play.elapsed) });
    for (const character of this.play.characters) {
      const { x, y, size, width, rotation } = character;
      const scale = (size / width) * (character === this.swollen ? SWOLLEN : 1);
      character.sprite.set({ x: x - width / 2, y: y - width / 2, scale, rotation });
    }
    const dip = Math.max(0, 1 - (now - this.sortedAt) / DIP_MS);
    if (this.sortedAt > 0) this.scoop.set({ y: OUT + DIP * dip });
    this.combo.draw(now);
    this.points.step(dt);
  }

  showScoop() {
    void this.scoop.glide({ y: OUT }, { duration: 500 });
  }

  handle(event: SortingEvent) {
    switch (event.type) {
      case 'released':
        this.release(event.character);
        break;
      case 'sorted':
        this.sortedAt = this.clock.now();
        this.show(event.character, 'good');
        break;
      case 'wrong':
        this.refuse(event.character);
        break;
      case 'calmed':
        this.show(event.character, 'normal');
        break;
      case 'gone':
        this.faces.get(event.character)?.set(NO_FACE);
        break;
      case 'combo':
        if (!this.isFeverTitleShown) this.combo.show(event.count, this.clock.now());
        break;
      case 'comboOver':
        this.combo.hide();
        break;
      case 'fever':
        this.beginFever();
        break;
      case 'feverOver':
        this.endFever();
        break;
      case 'level':
        this.welcome(this.halves[event.side]);
        break;
      case 'poppingTitle':
        this.announcePoppingTime();
        break;
      case 'poppingTime':
        this.beginPoppingTime();
        break;
      case 'over':
        this.sortedAt = -Infinity;
        void this.scoop.glide({ y: 0 }, { duration: 500 });
    }
  }

  private show(character: GameCharacter, mood: Mood) {
    if (character.kind) this.faces.get(character)?.set(faceOf(character.kind, mood));
  }

  private release(character: GameCharacter) {
    this.released += 1;
    character.sprite.set({ zIndex: TOP - this.released });
    this.show(character, 'normal');
  }

  private refuse(character: GameCharacter) {
    this.show(character, 'bad');
    this.swollen = character;
    this.clock.after(SWOLLEN_MS, () => void (this.swollen = undefined));
  }

  private beginFever() {
    this.isFeverTitleShown = true;
    this.combo.hide();
    this.background.set(BACKGROUNDS.feverTime);
    this.feverTitle.set({ opacity: 1, scale: 0.4 });
    void this.feverTitle.glide({ scale: 1 }, { duration: 300, easing: 'springy' });
    this.clock.after(FEVER_TITLE_MS, () => {
      this.isFeverTitleShown = false;
      this.feverTitle.set({ opacity: 0 });
    });
  }

  private endFever() {
    this.isFeverTitleShown = false;
    this.feverTitle.set({ opacity: 0 });
    this.background.set(BACKGROUNDS.basic);
  }

  private welcome({ secondSample }: Half) {
    secondSample.set({ opacity: 1 });
    void secondSample.glide({ scale: 1 }, { duration: 400, easing: 'springy' });
  }

  private announcePoppingTime() {
    this.poppingTitle.set({ opacity: 0, scale: 0.6 });
    void this.poppingTitle.glide(
      { opacity: 1, scale: 1.1 },
      { duration: 0.2 * POPPING_TITLE_MS, easing: 'springy' },
    );
    this.clock.after(0.9 * POPPING_TITLE_MS, () => {
      void this.poppingTitle.glide({ opacity: 0 }, { duration: 0.1 * POPPING_TITLE_MS });
    });
  }

  private beginPoppingTime() {
    this.background.set(BACKGROUNDS.poppingTime);
    for (const character of this.play.characters)
      if (character.kind === 'popping') this.show(character, 'normal');
    for (const { sample, secondSample } of Object.values(this.halves)) {
      sample.set(1);
      secondSample.set({ opacity: 0 });
    }
  }
}
