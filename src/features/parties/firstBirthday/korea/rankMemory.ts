import { accepted } from '@/api/accepted';
import { FirstAnniversaryAPI } from '@/api/firstAnniversary';
import { holdSession, type HeldSession } from '@/api/sessionGuard';

const askForItems = () => accepted(FirstAnniversaryAPI.getRankItems());

interface RankMemory {
  session: HeldSession;
  items?: ReturnType<typeof askForItems>;
  /** The fidget whose owners the player looked at last. */
  chosenId?: number;
}

let memory: RankMemory | undefined;

/** What the page keeps between its visits, until the player signs out. */
function remembered(): RankMemory {
  if (!memory || memory.session.isOver()) memory = { session: holdSession() };
  return memory;
}

/** The ranked fidgets and the page's banners: asked for once, however many parts of the page want them. */
export function loadRankItems() {
  const own = remembered();
  own.items ??= askForItems().catch((error: unknown) => {
    own.items = undefined;
    throw error;
  });
  return own.items;
}

export const rememberChoice = (itemId: number) => void (remembered().chosenId = itemId);

/** Of the ranking that the page opens with. */
export const nameFirstRanking = () => `birthday owners ${remembered().chosenId}`;

/** The owners of a fidget; without an id of the one that was chosen last, or of the first. */
export async function loadOwners(itemId = remembered().chosenId) {
  const { rankItems } = await loadRankItems();
  const items = rankItems.map((item) => ({ ...item, itemId: item.id }));
  const ranked = itemId ?? items[0]?.id;
  if (ranked === undefined) return { itemId: ranked, items, owners: [] };
  const { rank } = await accepted(FirstAnniversaryAPI.getItemRanks({ itemId: ranked }));
  // Without the time of the answer: the same ranking is not drawn again.
  return { itemId: ranked, items, owners: rank.map(({ user, count }) => ({ user, count })) };
}
