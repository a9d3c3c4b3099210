import type { ContestItemInfo } from '@/api/contest';

export interface ShownEntry {
  item: ContestItemInfo;
  /** It has what the player looks for. */
  isMatch: boolean;
}

/** The entries that a search finds, then all others, both in their order. Letters count as they are typed. */
export function putMatchesFirst(items: readonly ContestItemInfo[], search: string): ShownEntry[] {
  const entries = items.map((item) => ({
    item,
    isMatch: [item.name, item.nickname, item.user.username].some((text) => text.includes(search)),
  }));
  return [...entries.filter(({ isMatch }) => isMatch), ...entries.filter(({ isMatch }) => !isMatch)];
}
