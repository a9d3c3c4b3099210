import { BaseAPI } from '../BaseAPI';
import type { NpcEndpoints } from './records';

export class NpcApiHandler extends BaseAPI<NpcEndpoints> {
  readonly URL = '/npc';

  getOfflineDispatchList = this.endpoint('GET /npc/getOfflineDispatchList');
  checkOfflineReward = this.endpoint('GET /npc/checkOfflineReward');
  dispatchOfflineReward = this.onceEndpoint('PUT /npc/dispatchOfflineReward');
  cancelOfflineReward = this.onceEndpoint('POST /npc/cancelOfflineReward');
  receiveOfflineReward = this.onceEndpoint('POST /npc/receiveOfflineReward');
  confirmOfflineReward = this.endpoint('POST /npc/confirmOfflineReward');
  postTradeIn = this.onceEndpoint('POST /npc/tradeInItem');
  saveQuestProgress = this.endpoint('POST /npc/saveQuestProgress');
  receiveQuestReward = this.onceEndpoint('POST /npc/receiveQuestReward');
  receiveSecretCodeReward = this.onceEndpoint('POST /npc/receiveSecretCodeReward');
}

export const NpcAPI = new NpcApiHandler();
