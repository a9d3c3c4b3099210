import { storage } from '@/platform/storage';
import { auth, navigate } from '@/session';
import { COIN_IDS } from '../coins';

const SEEN = 'hasSeenPromoScreen2';

/** Once, to players abroad whose last wave coin has gone and who have bought none of the offers yet. */
export async function offerPromotion() {
  const { regionCode, userInventoryMap, productPurchaseList, homeData } = auth.getState();
  const hasSpentAll = userInventoryMap.get(COIN_IDS.NORMAL.others)?.count === 0;
  const hasBought = productPurchaseList.some((id) => homeData.shop.promoItems.includes(id));
  if (regionCode !== 'US' || !hasSpentAll || hasBought || (await storage.getItem(SEEN))) return;
  await storage.setItem(SEEN, 'true');
  navigate('Promotion');
}
