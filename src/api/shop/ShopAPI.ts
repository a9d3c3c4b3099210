import { BaseAPI } from '../BaseAPI';
import type { ShopEndpoints } from './records';

export class ShopAPIHandler extends BaseAPI<ShopEndpoints> {
  readonly URL = '/shop';

  buyCube = this.onceEndpoint('POST /shop/buyCube', true);
  buyPop = this.onceEndpoint('POST /shop/buyPop', true);
  buyPromo = this.onceEndpoint('POST /shop/buyPromo', true);
  checkPurchaseBefore = this.endpoint('GET /shop/checkPurchaseBefore');
  checkBuyPop = this.endpoint('POST /shop/checkBuyPop');
  getPopList = this.endpoint('GET /shop/popList');
  buyPopV2 = this.onceEndpoint('POST /shop/buyPopV2');
  getInventoryList = this.endpoint('GET /shop/inventoryList');
  buyInventory = this.onceEndpoint('POST /shop/buyInventory');
  getEmoticonPackList = this.endpoint('GET /shop/emoticonPackList');
  getEmoticonPackListV2 = this.endpoint('GET /shop/emoticonPackListV2');
  getEmoticonPackInfo = this.endpoint('GET /shop/emoticonPackInfo');
  buyEmoticonPack = this.onceEndpoint('POST /shop/buyEmoticonPack');
  getAvatarList = this.endpoint('GET /shop/avatarList');
  buyAvatar = this.onceEndpoint('POST /shop/buyAvatar');
  giveGift = this.onceEndpoint('POST /shop/giveGift');
  giftData = this.endpoint('GET /shop/giftData');
  receiveGift = this.onceEndpoint('POST /shop/receiveGift');
  declineGift = this.onceEndpoint('POST /shop/declineGift');
  closeNoti = this.endpoint('POST /shop/closeNoti');
  receiveReward = this.onceEndpoint('POST /shop/receiveReward');
}

export const ShopAPI = new ShopAPIHandler();
