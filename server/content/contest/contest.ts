import type { ContestInfo, ContestUiResources } from '../../../src/api/contest/records.ts';
import { languageOf, say, type Words } from '../Words.ts';

/** Votes that each player has a day, and lottery tickets for giving them all. */
export const VOTES_A_DAY = 2;
export const TICKETS_FOR_ALL_VOTES = 5;
/** From so many reports on nobody reads a comment. */
export const REPORTS_TO_BLIND = 3;

const title: Words = { ko: '말랑말랑 그림 대회', en: 'The Great Squish-Off' };
const notice: Words = {
  ko: '매일 두 표! 다 쓰면 복권 5장을 드려요.',
  en: 'Two votes a day. Use both and get 5 lottery tickets!',
};

const picture = (name: string) => `/cdn/contest/${name}.png`;

export const entryPicture = (drawing: string, state: 'rest' | 'pressed') =>
  picture(`entry_${drawing}_${state}`);

export const contestInfo = (regionCode: string): ContestInfo => ({
  id: 5,
  title: say(title, regionCode),
  notice: say(notice, regionCode),
  status: 1,
  maxReportCount: REPORTS_TO_BLIND,
  iconOnImagePath: picture('vote_on'),
  iconOffImagePath: picture('vote_off'),
  color: '#F0527A',
  backgroundImagePath: picture(`header_${languageOf(regionCode)}`),
  backgroundWidth: 1170,
  backgroundHeight: 900,
});

export const contestLook = (regionCode: string): ContestUiResources => ({
  nextPrevButtonColor: '#FF7F50',
  couponImage: {
    inactive: picture(`coupon_off_${languageOf(regionCode)}`),
    active: picture(`coupon_on_${languageOf(regionCode)}`),
  },
  progressBar: Array.from({ length: VOTES_A_DAY + 1 }, (_, used) => picture(`progress_${used}`)),
  progressBarBackground: picture('progress_board'),
  closeButton: picture('close'),
  backgroundColor: '#FFF4DF',
  darkTextColor: '#7A3B24',
  lightTextColor: '#D9572B',
});
