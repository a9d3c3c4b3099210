import { ShopAPI } from '@/api/shop';
import { ShopRefusal, type UserProductSale } from '@/api/shop/records';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import type { OfferedProduct } from '@/session';
import { useBusy } from '@/ui';
import { useStorePurchase } from '../useStorePurchase';

const MAY_BUY = 200;

/** Whether a sale is being bought, and a function that buys one: it asks the back end first, then the phone's store. */
export function useBuySale() {
  const [isChecking, run] = useBusy();
  const [isBuying, buyInStore] = useStorePurchase();
  const buy = ({ productSale: sale }: UserProductSale, product: OfferedProduct) =>
    void run(async () => {
      const { statusCode } = await ShopAPI.checkBuyPop({ product, sale });
      if (statusCode === MAY_BUY) await buyInStore(product.storeProductId);
      else alert(i18n.t(statusCode === ShopRefusal.SALE_OVER ? 'SaleOver' : 'PopAlreadyPurchasedMessage'));
    });
  return [isChecking || isBuying, buy] as const;
}
