import { AquariumType } from '@/api/aquarium/records';
import type { HomeBannerBlock, HomeData } from '@/api/users/records';
import type { HomeKind } from '../state/createHomeRouting';

/** Leaves out `oxgame`: the quiz has only the banner `oxNewSemester`. */
type BannerKey = Exclude<
  {
    [Key in keyof HomeData]-?: HomeData[Key] extends HomeBannerBlock | undefined ? Key : never;
  }[keyof HomeData],
  'oxgame'
>;

interface BannerRow {
  kind: HomeKind;
  params?: object;
  /** The only edition that shows it. */
  region?: 'KR' | 'US';
  isAlwaysBig?: boolean;
}

const AUDITION = { type: AquariumType.AUDITION };
const SUMMON = { type: AquariumType.SUMMON };

/** Every event banner by its part of the home data, from top to bottom. */
const rows: Readonly<Record<BannerKey, BannerRow>> = {
  contest: { kind: 'contest', region: 'KR' },
  adventCalendar: { kind: 'adventCalendar' },
  halloween: { kind: 'halloween' },
  firstAnniversary: { kind: 'Anniversary', region: 'US' },
  googlePlay: { kind: 'googlePlay', region: 'KR' },
  newSemester: { kind: 'newSemester', region: 'US' },
  oxNewSemester: { kind: 'oxNewSemester', region: 'KR' },
  stairGame: { kind: 'stairGame' },
  zodavLandUS: { kind: 'zodavLand', isAlwaysBig: true },
  tycoonGame: { kind: 'tycoonGame' },
  moleGame: { kind: 'moleGame' },
  tycoonGame2: { kind: 'tycoonGame' },
  adventCalendar2023: { kind: 'adventCalendar' },
  aquariumAudition: { kind: 'aquarium', params: AUDITION },
  contest2: { kind: 'contest', region: 'KR' },
  aquariumSummon: { kind: 'aquarium', params: SUMMON },
  newSemester2025: { kind: 'newSemester', isAlwaysBig: true },
  thirdAnniversaryUS: { kind: 'secondAnniversary', isAlwaysBig: true },
  springContest2025: { kind: 'contest' },
  springContest2025Lottery: { kind: 'lottery' },
  springContest2025Display: { kind: 'aquarium', params: AUDITION, isAlwaysBig: true },
  summerGatcha2025: { kind: 'gatcha', isAlwaysBig: true },
  summerContest2025: { kind: 'contest' },
  summerContest2025Lottery: { kind: 'lottery' },
  fourthAnniversary: { kind: 'fourthAnniversary' },
  newSemester2025US: { kind: 'newSemester', isAlwaysBig: true },
};

/** The banners that a player sees now, each with its own part of the home data. */
export const bannersOf = (homeData: HomeData, regionCode: string) =>
  (Object.keys(rows) as BannerKey[]).flatMap((key) => {
    const row = rows[key];
    const block = homeData[key];
    const isShown = block?.enabled && (!row.region || row.region === regionCode);
    return isShown ? [{ key, ...row, ...block, bigSize: row.isAlwaysBig || block.bigSize }] : [];
  });
