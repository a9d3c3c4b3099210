import { FidgetIndexStatus, type FidgetIndexInfo } from '../../../src/api/fidgetIndex/records.ts';
import { collectionById } from './collections.ts';
import { bookPicture } from '../pictures.ts';
import { textFor, type Words } from '../Words.ts';

/** A book that players fill by collecting the fidgets of a season. */
export interface FidgetBook {
  id: number;
  name: Words;
  season: Words;
  year: number;
  colour: string;
  itemIds: readonly number[];
}

const spring = { ko: '봄', en: 'Spring' };
const summer = { ko: '여름', en: 'Summer' };
const autumn = { ko: '가을', en: 'Autumn' };
const winter = { ko: '겨울', en: 'Winter' };

const membersOf = (...collectionIds: number[]) =>
  collectionIds.flatMap((id) => collectionById(id)?.itemIds ?? []);

/** The oldest season first. */
export const fidgetBooks: readonly FidgetBook[] = [
  {
    id: 1,
    name: { ko: '첫 번째 봄', en: 'The First Spring' },
    season: spring,
    year: 2022,
    colour: '#E0941B',
    itemIds: membersOf(1),
  },
  {
    id: 2,
    name: { ko: '숲과 바다의 여름', en: 'Woods and Waves' },
    season: summer,
    year: 2022,
    colour: '#1D9CCB',
    itemIds: membersOf(2, 3),
  },
  {
    id: 3,
    name: { ko: '맛있는 겨울', en: 'A Tasty Winter' },
    season: winter,
    year: 2022,
    colour: '#E8742C',
    itemIds: membersOf(4, 5, 6),
  },
  {
    id: 4,
    name: { ko: '꽃밭과 구름', en: 'Gardens and Clouds' },
    season: spring,
    year: 2023,
    colour: '#22A884',
    itemIds: membersOf(7, 8, 9, 10),
  },
  {
    id: 5,
    name: { ko: '하트와 마법봉', en: 'Hearts and Wands' },
    season: summer,
    year: 2024,
    colour: '#8E5CF0',
    itemIds: membersOf(11, 12, 13, 14),
  },
  {
    id: 6,
    name: { ko: '기분 좋은 축제', en: 'Moods and Festivals' },
    season: spring,
    year: 2025,
    colour: '#F0568C',
    itemIds: membersOf(15, 16),
  },
  {
    id: 7,
    name: { ko: '목욕탕 사람들', en: 'The Bathhouse Book' },
    season: autumn,
    year: 2026,
    colour: '#3D9BF0',
    itemIds: membersOf(17),
  },
];

export function fidgetBookById(id: number): FidgetBook | undefined {
  return fidgetBooks.find((book) => book.id === id);
}

export function fidgetBookInfo(book: FidgetBook, regionCode: string): FidgetIndexInfo {
  return {
    id: book.id,
    name: textFor(book.name, regionCode),
    seasonName: textFor(book.season, regionCode),
    year: book.year,
    seasonYearColor: book.colour,
    status: FidgetIndexStatus.On,
    thumbnailImage: bookPicture(book.id, 'open'),
    readyThumbnailImage: bookPicture(book.id, 'waiting'),
    primaryColor: book.colour,
    progressImage: bookPicture(book.id, 'progress'),
    fidgetIndexItems: book.itemIds.map((itemId) => ({ itemId })),
  };
}
