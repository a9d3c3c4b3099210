import { BaseAPI } from '../BaseAPI';
import type { NpcEndpoints } from './records';

export class NpcApiHandler extends BaseAPI<NpcEndpoints> {
  readonly URL = '/npc';

  getOfflineDispatchList = this.endpoint('GET /npc/getOfflineDispatchList');
  checkOfflineReward = this.endpoint('GET /npc/checkOfflineReward');
  dispatchOfflineReward = this.paidEndpoint('PUT /npc/dispatchOfflineReward');
  cancelOfflineReward = this.paidEndpoint('POST /npc/cancelOfflineReward');
  receiveOfflineReward = this.paidEndpoint('POST /npc/receiveOfflineReward');
  confirmOfflineReward = this.endpoint('POST /npc/confirmOfflineReward');
  postTradeIn = this.paidEndpoint('POST /npc/tradeInItem');
  saveQuestProgress = this.endpoint('POST /npc/saveQuestProgress');
  receiveQuestReward = this.paidEndpoint('POST /npc/receiveQuestReward');
  receiveSecretCodeReward = this.paidEndpoint('POST /npc/receiveSecretCodeReward');
}

export const NpcAPI = new NpcApiHandler();
