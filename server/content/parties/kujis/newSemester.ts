import { bluePhotocard, pinkPhotocard } from '../../fidgets/tickets.ts';
import { languageOf } from '../../Words.ts';
import type { Kuji } from './Kuji.ts';

/**
 * Two boards of 60 lots: `weight` is the number of a prize's lots. Each lot costs a photocard. Apps know by a board's id and
 * name which photocard to show: keep both.
 */
export const newSemesterKujis: readonly Kuji[] = [
  {
    id: 30,
    name: 'zodav',
    event: 'newSemester',
    ticket: pinkPhotocard,
    welcomeTickets: 1,
    hasLimitedLots: true,
    prizes: [
      { itemId: 303, weight: 1 },
      { avatarId: 41, weight: 1 },
      { itemId: 301, weight: 2 },
      { itemId: 302, weight: 2 },
      { cube: 5, weight: 4 },
      { pop: 500, weight: 4 },
      { itemId: 215, weight: 8 },
      { cube: 1, weight: 10 },
      { itemId: 208, weight: 12 },
      { pop: 100, weight: 16 },
    ],
  },
  {
    id: 52,
    name: 'Antarctica',
    event: 'newSemester',
    ticket: bluePhotocard,
    welcomeTickets: 1,
    hasLimitedLots: true,
    prizes: [
      { itemId: 306, weight: 1 },
      { avatarId: 52, weight: 1 },
      { itemId: 304, weight: 2 },
      { itemId: 305, weight: 2 },
      { cube: 5, weight: 4 },
      { pop: 500, weight: 4 },
      { itemId: 214, weight: 8 },
      { cube: 1, weight: 10 },
      { itemId: 212, weight: 12 },
      { pop: 100, weight: 16 },
    ],
  },
];

const hubPicture = (part: string, regionCode: string) =>
  `/cdn/wendlemoor/newSemester2025/home/${part}_${languageOf(regionCode)}.png`;

/** The pictures of the party's hub: the head, and the buttons that open the calendar and the photocards. */
export const newSemesterHub = (regionCode: string) => ({
  bannerUrl: hubPicture('banner', regionCode),
  attendanceUrl: hubPicture('calendar', regionCode),
  kujiUrl: hubPicture('photocards', regionCode),
});
