import { bookPicture } from './pictures.ts';
import { say, type Words } from './Words.ts';
import { collectionById } from './collections.ts';

/** A checklist of a season. `off`: not announced yet; `ready`: announced; `on`: open. */
export interface FidgetBook {
  id: number;
  name: Words;
  season: Words;
  year: number;
  colour: string;
  state: 'off' | 'ready' | 'on';
  itemIds: readonly number[];
}

const membersOf = (...collectionIds: number[]) =>
  collectionIds.flatMap((id) => collectionById(id)?.itemIds ?? []);

/** The newest season first. */
export const fidgetBooks: readonly FidgetBook[] = [
  {
    id: 5,
    name: { ko: '비밀의 책', en: 'The Secret Book' },
    season: { ko: '겨울', en: 'Winter' },
    year: 2027,
    colour: '#9E9E9E',
    state: 'off',
    itemIds: [],
  },
  {
    id: 4,
    name: { ko: '목욕탕 사람들', en: 'The Bathhouse Book' },
    season: { ko: '가을', en: 'Autumn' },
    year: 2026,
    colour: '#4AA8FF',
    state: 'ready',
    itemIds: membersOf(17),
  },
  {
    id: 3,
    name: { ko: '기분과 텃밭', en: 'Moods and Greens' },
    season: { ko: '봄', en: 'Spring' },
    year: 2025,
    colour: '#3DBE8B',
    state: 'on',
    itemIds: membersOf(14, 15),
  },
  {
    id: 2,
    name: { ko: '바다로 간 여름', en: 'A Summer at Sea' },
    season: { ko: '여름', en: 'Summer' },
    year: 2022,
    colour: '#2BB3E6',
    state: 'on',
    itemIds: membersOf(3),
  },
  {
    id: 1,
    name: { ko: '첫 친구들', en: 'First Friends' },
    season: { ko: '봄', en: 'Spring' },
    year: 2022,
    colour: '#FF54AF',
    state: 'on',
    itemIds: membersOf(18),
  },
];

export function fidgetBookById(id: number): FidgetBook | undefined {
  return fidgetBooks.find((book) => book.id === id);
}

/** The book as the list shows it, but for its entries. */
export function fidgetBookInfo(book: FidgetBook, regionCode: string) {
  return {
    id: book.id,
    name: say(book.name, regionCode),
    seasonName: say(book.season, regionCode),
    year: book.year,
    seasonYearColor: book.colour,
    status: { off: 0, ready: 1, on: 2 }[book.state],
    thumbnailImage: bookPicture(book.id, 'open'),
    readyThumbnailImage: bookPicture(book.id, 'waiting'),
    primaryColor: book.colour,
    progressImage: bookPicture(book.id, 'progress'),
  };
}
