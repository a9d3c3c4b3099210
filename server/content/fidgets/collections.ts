import { COLLECTION_STATUS, type CollectionInfo } from '../../../src/api/collections/records.ts';
import { allSeries } from './fidgets.ts';
import { collectionPicture } from '../pictures.ts';
import { textFor, type Words } from '../Words.ts';

export interface Collection {
  id: number;
  name: Words;
  about: Words;
  /** The price in POP for each fidget of a draw from this collection alone. If undefined, there is no such draw. */
  drawCost?: number;
  formerDrawCost?: number;
  itemIds: readonly number[];
}

/** Every new player has these, so there is something to show on a profile from the first day. */
const firstFriends: Collection = {
  id: 18,
  name: { ko: '첫 친구들', en: 'First Pals' },
  about: { ko: '누구나 여기서 시작해요.', en: 'Everybody starts with these.' },
  itemIds: [1, 54, 173],
};

/** In the order in which the app shows them: the newest series first. */
export const collections: readonly Collection[] = [
  ...allSeries
    .map(({ fidgets, ...series }) => ({ ...series, itemIds: fidgets.map((fidget) => fidget.id) }))
    .reverse(),
  firstFriends,
];

/** The text about a collection's reward: only a complete collection can be shown to others. */
const reward: Words = {
  ko: '다 모으면 프로필에 전시할 수 있어요!',
  en: 'Own them all and show the set on your profile!',
};

const byId = new Map(collections.map((collection) => [collection.id, collection]));

export function collectionById(id: number): Collection | undefined {
  return byId.get(id);
}

export function collectionInfo(collection: Collection, regionCode: string): CollectionInfo {
  return {
    id: collection.id,
    name: textFor(collection.name, regionCode),
    description: `${textFor(collection.about, regionCode)}\n${textFor(reward, regionCode)}`,
    thumbnailPath: collectionPicture(collection.id),
    status: collection.drawCost === undefined ? COLLECTION_STATUS.ON : COLLECTION_STATUS.DRAW_ON,
    drawCost: collection.drawCost ?? 0,
    fakeCost: collection.formerDrawCost ?? 0,
    orderIndex: collections.indexOf(collection) + 1,
  };
}
