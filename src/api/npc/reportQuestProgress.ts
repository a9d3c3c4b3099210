import { NpcAPI } from './NpcAPI';
import type { QUEST_TYPE } from './records';

/**
 * Tells the back end that the player has done something `targetProgress` times (once if it is missing): a daily quest may
 * ask for it. Our own back end uses only reports of opened profiles.
 */
export function reportQuestProgress(questTriggerType: QUEST_TYPE, targetProgress?: number) {
  NpcAPI.saveQuestProgress({ questTriggerType, targetProgress }).catch((error: unknown) =>
    console.log('The quest did not hear of it:', error),
  );
}
