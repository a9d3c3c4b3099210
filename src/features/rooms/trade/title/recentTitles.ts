const MOST = 3;

export const RECENT_TITLES_KEY = 'recentRoomTitles';

export function parseTitles(text: string | null): readonly string[] {
  try {
    const titles: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(titles) ? titles.filter((title) => typeof title === 'string').slice(0, MOST) : [];
  } catch {
    return [];
  }
}

/** Puts a title at the front of the recent titles, without repeating it. */
export const withTitle = (titles: readonly string[], title: string): readonly string[] =>
  title ? [title, ...titles.filter((known) => known !== title)].slice(0, MOST) : titles;
