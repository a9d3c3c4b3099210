import { AquariumType } from '@/api/aquarium/records';
import type { HomeBannerBlock, HomeData } from '@/api/users/records';
import type { HomeKind } from '../state/createHomeRouting';

type BannerKey = {
  [Key in keyof HomeData]-?: HomeData[Key] extends HomeBannerBlock | undefined ? Key : never;
}[keyof HomeData];

interface BannerRow {
  /** The banner's part of the home data. */
  key: BannerKey;
  kind: HomeKind;
  params?: object;
  /** The only edition that shows it. */
  region?: 'KR' | 'US';
  isAlwaysBig?: boolean;
}

const AUDITION = { type: AquariumType.AUDITION };
const SUMMON = { type: AquariumType.SUMMON };

/** Every event banner, from top to bottom. */
const rows: readonly BannerRow[] = [
  { key: 'contest', kind: 'contest', region: 'KR' },
  { key: 'adventCalendar', kind: 'adventCalendar' },
  { key: 'halloween', kind: 'halloween' },
  { key: 'firstAnniversary', kind: 'Anniversary', region: 'US' },
  { key: 'googlePlay', kind: 'googlePlay', region: 'KR' },
  { key: 'newSemester', kind: 'newSemester', region: 'US' },
  { key: 'oxNewSemester', kind: 'oxNewSemester', region: 'KR' },
  { key: 'stairGame', kind: 'stairGame' },
  { key: 'zodavLandUS', kind: 'zodavLand', isAlwaysBig: true },
  { key: 'tycoonGame', kind: 'tycoonGame' },
  { key: 'moleGame', kind: 'moleGame' },
  { key: 'tycoonGame2', kind: 'tycoonGame' },
  { key: 'adventCalendar2023', kind: 'adventCalendar' },
  { key: 'aquariumAudition', kind: 'aquarium', params: AUDITION },
  { key: 'contest2', kind: 'contest', region: 'KR' },
  { key: 'aquariumSummon', kind: 'aquarium', params: SUMMON },
  { key: 'newSemester2025', kind: 'newSemester', isAlwaysBig: true },
  { key: 'thirdAnniversaryUS', kind: 'secondAnniversary', isAlwaysBig: true },
  { key: 'springContest2025', kind: 'contest' },
  { key: 'springContest2025Lottery', kind: 'lottery' },
  { key: 'springContest2025Display', kind: 'aquarium', params: AUDITION, isAlwaysBig: true },
  { key: 'summerGatcha2025', kind: 'gatcha', isAlwaysBig: true },
  { key: 'summerContest2025', kind: 'contest' },
  { key: 'summerContest2025Lottery', kind: 'lottery' },
  { key: 'fourthAnniversary', kind: 'fourthAnniversary' },
  { key: 'newSemester2025US', kind: 'newSemester', isAlwaysBig: true },
];

/** The banners that a player sees now, each with its own block and nothing of another's. */
export const bannersOf = (homeData: HomeData, regionCode: string) =>
  rows.flatMap((row) => {
    const block = homeData[row.key];
    const isShown = block?.enabled && (!row.region || row.region === regionCode);
    return isShown ? [{ ...row, ...block, bigSize: row.isAlwaysBig || block.bigSize }] : [];
  });
