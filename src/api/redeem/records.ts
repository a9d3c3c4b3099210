import type { NpcEndpoints } from '../npc/records';

export interface RedeemEndpoints {
  /** A secret code, as the hub of the characters takes it. */
  'POST /redeem/': NpcEndpoints['POST /npc/receiveSecretCodeReward'];
}
