import { BaseAPI } from '../BaseAPI';
import type { NpcEndpoints } from './records';

export class NpcApiHandler extends BaseAPI<NpcEndpoints> {
  readonly URL = '/npc';

  getOfflineDispatchList = this.endpoint('GET /npc/getOfflineDispatchList');
  checkOfflineReward = this.endpoint('GET /npc/checkOfflineReward');
  dispatchOfflineReward = this.endpoint('PUT /npc/dispatchOfflineReward');
  cancelOfflineReward = this.endpoint('POST /npc/cancelOfflineReward');
  receiveOfflineReward = this.endpoint('POST /npc/receiveOfflineReward');
  postTradeIn = this.endpoint('POST /npc/tradeInItem');
  saveQuestProgress = this.endpoint('POST /npc/saveQuestProgress');
  receiveQuestReward = this.endpoint('POST /npc/receiveQuestReward');
  receiveSecretCodeReward = this.endpoint('POST /npc/receiveSecretCodeReward');
}

export const NpcAPI = new NpcApiHandler();
