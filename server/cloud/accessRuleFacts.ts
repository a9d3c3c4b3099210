import { liveFacts } from '../areas/shared/liveFacts.ts';
import { emoticonsOf, forbiddenWords, itemCatalogue, stickerPacks } from '../content/index.ts';
import { addOrigin } from '../frame/answer.ts';
import { DAY } from '../store/Clock.ts';
import type { Store } from '../store/Store.ts';
import { FORBIDDEN_WORD_TYPE } from '../../src/api/chat/records.ts';

const EDITIONS = ['KR', 'US'];

/** Matches chat messages with a forbidden word of this type: the app warns players who read one. */
function patternOf(type: FORBIDDEN_WORD_TYPE) {
  const words = forbiddenWords.filter((one) => one.type === type).map(({ word }) => word.toLowerCase());
  return `(?s).*(${words.join('|')}).*`;
}

/** All that Firestore's access rules must know of the back end, by the names that `firestore.rules` lists. */
export function accessRuleFacts(store: Store, origin: string): Record<string, object> {
  const known = liveFacts(store);
  const facts: Record<string, object> = {
    pictures: { host: new URL(origin).host },
    warnings: {
      abuse: patternOf(FORBIDDEN_WORD_TYPE.chatAbuse),
      cash: patternOf(FORBIDDEN_WORD_TYPE.chatCash),
      lewdness: patternOf(FORBIDDEN_WORD_TYPE.chatLewdness),
      account: patternOf(FORBIDDEN_WORD_TYPE.chatAccount),
    },
  };
  // Yesterday's catalogue as well: an app that has been open since then still shows it.
  const catalogues = [store.now(), store.now() - DAY].flatMap((time) =>
    EDITIONS.map((edition) => itemCatalogue(edition, time)),
  );
  const pictures = stickerPacks
    .flatMap((pack) => EDITIONS.flatMap((edition) => emoticonsOf(pack, edition)))
    .map(({ imagePath }) => imagePath);
  const players = `SELECT DISTINCT uid FROM sessions WHERE client <> 'resident'`;
  for (const { uid } of store.all<{ uid: number }>(players)) {
    const items = store.ledger.all(uid, 'item');
    facts[`player-${uid}`] = {
      ...known.names?.(uid),
      items: Object.fromEntries(items.map(({ ref, amount }) => [ref, amount])),
      stickers: pictures.filter((path) => known.hasSticker?.(uid, path)),
    };
    for (const { ref } of items) {
      const records = catalogues.map((catalogue) => catalogue.get(ref));
      facts[`item-${ref}`] = { items: JSON.parse(addOrigin(JSON.stringify(records), origin)) as object };
    }
  }
  for (const { id } of store.all<{ id: number }>('SELECT id FROM rooms')) {
    const { hostUid = 0, uids = [], openTrade = 0 } = known.room?.(id) ?? {};
    facts[`room-${id}`] = { hostUid, uids, openTrade };
  }
  for (const { id, one, other } of store.all<{ id: number; one: number; other: number }>(
    'SELECT id, one, other FROM chat_rooms',
  ))
    facts[`chatRoom-${id}`] = { uids: [one, other], mayChat: known.mayChat?.(one, other) ?? false };
  return facts;
}
