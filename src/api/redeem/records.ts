import type { NpcEndpoints } from '../npc/records';

export interface RedeemEndpoints {
  /** Redeems a secret code. Only earlier versions of the app use this address; `/npc/receiveSecretCodeReward` has replaced it. */
  'POST /redeem/': NpcEndpoints['POST /npc/receiveSecretCodeReward'];
}
