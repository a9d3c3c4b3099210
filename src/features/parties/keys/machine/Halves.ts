import { ASSET_CDN_URL } from '@/api/config';
import type { MachinePrize, PairDrawResult } from '@/api/kuji/records';
import { Reels, type ReelPlayState } from '@/ui/reels';

export type Draw = PairDrawResult<MachinePrize>;
type Halved = Pick<Draw, 'firstDrawImage' | 'secondDrawImage'>;

export const isWin = ({ firstDrawImage, secondDrawImage }: Halved) =>
  firstDrawImage === secondDrawImage && firstDrawImage !== '';

const BACKDROPS = Array.from(
  { length: 20 },
  (_, at) => `${ASSET_CDN_URL}/SecondAnniversary/pressedBg/${at + 1}.png`,
);

/** Two halves of pictures before two halves of coloured suns: only a win makes one prize and one sun of them. */
export class Halves {
  readonly prizes: Reels;
  readonly colours: Reels;

  constructor(pictures: readonly string[], random?: () => number) {
    this.prizes = new Reels(pictures, 2, random);
    this.colours = new Reels(BACKDROPS, 2, random);
  }

  /** What stands in the play stands here, too. */
  follow({ stopped, prize }: Pick<ReelPlayState<Halved>, 'stopped' | 'prize'>): void {
    if (!prize) return;
    for (const at of stopped) {
      this.prizes.stop(at, at === 0 ? prize.firstDrawImage : prize.secondDrawImage);
      const left = this.colours.pictures[this.colours.windows[0]?.get() ?? 0];
      // Running on, the right colour has never been that of the left one.
      this.colours.stop(at, at > 0 && isWin(prize) ? left : undefined);
    }
  }
}
