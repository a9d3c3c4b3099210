import { SocialMediaId } from '../../src/api/users/records.ts';
import { displayCollections } from '../areas/collections.ts';
import { saveLink } from '../areas/users/links.ts';
import { itemProfileThemes, starterGoods, type Resident } from '../content/index.ts';
import type { Store } from '../store/Store.ts';

/** Links on residents' profiles lead to these front pages: residents have no accounts there. */
const pages: Readonly<Record<SocialMediaId, string>> = {
  [SocialMediaId.Tiktok]: 'https://www.tiktok.com/',
  [SocialMediaId.Youtube]: 'https://www.youtube.com/',
  [SocialMediaId.Kakao]: 'https://open.kakao.com/',
  [SocialMediaId.Discord]: 'https://discord.com/',
};

/** Makes a resident's profile worth a visit: complete collections on display, a theme, and links. */
export function decorateProfile(
  store: Store,
  { uid, regionCode, collectedSeries, theme, links = [] }: Resident,
): void {
  const ownTheme = itemProfileThemes(regionCode, store.now()).find(({ id }) => id === theme);
  const items = [...(starterGoods.items ?? []), ...(ownTheme ? [{ itemId: ownTheme.itemId }] : [])];
  store.ledger.settle(uid, { give: { items }, reason: 'welcome', key: 'room' });
  // Only complete collections can be displayed: `slice` leaves out the resident's first series, which has gaps.
  displayCollections(store, uid, [...collectedSeries.slice(1), FIRST_PALS]);
  if (ownTheme) store.run('INSERT INTO profile_themes (uid, theme) VALUES (?, ?)', uid, ownTheme.id);
  for (const service of links) saveLink(store, uid, service, pages[service]);
}

/** The id of the collection that every new player already owns. */
const FIRST_PALS = 18;
