import { GameType, tradeGameOf } from '@/api/games/records';
import type { QUEST_TYPE } from '@/api/npc/records';
import { auth, navigate } from '@/session';

const openLobby = () =>
  navigate('RoomList', { gameId: tradeGameOf(auth.getState().regionCode), gameType: GameType.Trade });

/** Where each kind of quest is done. */
const questPlaces: Record<QUEST_TYPE, { needsFidget: boolean; open: () => void }> = {
  TRADE: { needsFidget: true, open: openLobby },
  PROFILE: { needsFidget: true, open: openLobby },
  CREATE_ROOM: { needsFidget: true, open: openLobby },
  FRIEND_REQUEST: { needsFidget: true, open: openLobby },
  DRAW: { needsFidget: false, open: () => navigate('DrawItem') },
  EXCHANGE: { needsFidget: true, open: () => navigate('ItemExchange') },
  ROULETTE: { needsFidget: false, open: () => navigate('Bottom', { screen: 'Home' }) },
  INVENTORY: { needsFidget: false, open: () => navigate('Bottom', { screen: 'Item' }) },
};

/** Returns false when the player has no fidget for the quest. */
export function openQuestPlace(type: QUEST_TYPE): boolean {
  // Nothing opens for a kind that only a newer app knows.
  if (!Object.hasOwn(questPlaces, type)) return true;
  const place = questPlaces[type];
  if (place.needsFidget && auth.getState().userItemCounts.length === 0) return false;
  place.open();
  return true;
}
