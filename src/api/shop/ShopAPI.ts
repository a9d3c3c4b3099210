import { BaseAPI } from '../BaseAPI';
import type { ShopEndpoints } from './records';

export class ShopAPIHandler extends BaseAPI<ShopEndpoints> {
  readonly URL = '/shop';

  buyCube = this.endpoint('POST /shop/buyCube');
  buyPop = this.endpoint('POST /shop/buyPop');
  buyPromo = this.endpoint('POST /shop/buyPromo');
  checkPurchaseBefore = this.endpoint('GET /shop/checkPurchaseBefore');
  checkBuyPop = this.endpoint('POST /shop/checkBuyPop');
  getPopList = this.endpoint('GET /shop/popList');
  buyPopV2 = this.endpoint('POST /shop/buyPopV2');
  getInventoryList = this.endpoint('GET /shop/inventoryList');
  buyInventory = this.endpoint('POST /shop/buyInventory');
  getEmoticonPackList = this.endpoint('GET /shop/emoticonPackList');
  getEmoticonPackListV2 = this.endpoint('GET /shop/emoticonPackListV2');
  getEmoticonPackInfo = this.endpoint('GET /shop/emoticonPackInfo');
  buyEmoticonPack = this.endpoint('POST /shop/buyEmoticonPack');
  getAvatarList = this.endpoint('GET /shop/avatarList');
  buyAvatar = this.endpoint('POST /shop/buyAvatar');
  giveGift = this.endpoint('POST /shop/giveGift');
  giftData = this.endpoint('GET /shop/giftData');
  receiveGift = this.endpoint('POST /shop/receiveGift');
  declineGift = this.endpoint('POST /shop/declineGift');
  closeNoti = this.endpoint('POST /shop/closeNoti');
  receiveReward = this.endpoint('POST /shop/receiveReward');
}

export const ShopAPI = new ShopAPIHandler();
