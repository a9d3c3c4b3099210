import { BaseAPI } from '../BaseAPI';
import type { NpcEndpoints } from './records';

export class NpcApiHandler extends BaseAPI<NpcEndpoints> {
  readonly URL = '/npc';

  getOfflineDispatchList = this.endpoint('GET /npc/getOfflineDispatchList', []);
  checkOfflineReward = this.endpoint('GET /npc/checkOfflineReward');
  dispatchOfflineReward = this.idempotentEndpoint('PUT /npc/dispatchOfflineReward');
  cancelOfflineReward = this.idempotentEndpoint('POST /npc/cancelOfflineReward');
  receiveOfflineReward = this.idempotentEndpoint('POST /npc/receiveOfflineReward');
  confirmOfflineReward = this.endpoint('POST /npc/confirmOfflineReward');
  postTradeIn = this.idempotentEndpoint('POST /npc/tradeInItem');
  saveQuestProgress = this.endpoint('POST /npc/saveQuestProgress');
  receiveQuestReward = this.idempotentEndpoint('POST /npc/receiveQuestReward');
  receiveSecretCodeReward = this.idempotentEndpoint('POST /npc/receiveSecretCodeReward');
}

export const NpcAPI = new NpcApiHandler();
