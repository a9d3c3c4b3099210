import { GAME_ID, GameType } from '../../../src/api/games/records.ts';
import { isKoreanEdition } from '../../../src/platform/locale/contract.ts';
import { addRoom, findRoom, seatGuest } from '../../areas/rooms/rooms.ts';
import { serversOf, residentAdventures } from '../../content/index.ts';
import type { Store } from '../../store/Store.ts';
import { pair, type Scene } from '../Scene.ts';

/** Puts two players into one room of a game; the first is the host. */
async function seatPlayers(store: Store, regionCode: string, gameId: number, route: string) {
  const [host, guest] = await pair()(store, regionCode);
  const id = store.transact(() => {
    const roomId = addRoom(store, host.uid, serversOf(gameId)[0]?.id ?? 0, gameId);
    const room = findRoom(store, roomId);
    if (room) seatGuest(store, room, guest.uid);
    return roomId;
  });
  return [host, guest].map((tester) => ({ ...tester, route: `${route}?roomId=${id}&gameId=${gameId}` }));
}

export const roomScenes: Readonly<Record<string, Scene>> = {
  race: {
    about:
      'two players in one room of a race: when both have opened their route, the first can start the race',
    set: (store, regionCode) => seatPlayers(store, regionCode, GAME_ID.DESSERT, 'Game'),
  },
  roam: {
    about: 'two players together in the adventure “The House on the Clouds”',
    set: (store, regionCode) => {
      // “The House on the Clouds” is the first adventure of the computer player who has built it.
      const sql = 'SELECT id FROM adventures WHERE uid = ? ORDER BY id LIMIT 1';
      const maker = residentAdventures[0]?.makers[isKoreanEdition(regionCode) ? 'KR' : 'US'] ?? 0;
      return seatPlayers(store, regionCode, store.one<{ id: number }>(sql, maker)?.id ?? 0, 'CustomGame');
    },
  },
  'race-lobby': {
    about: 'two players at the list of rooms for a race',
    route: `RoomList?gameId=${GAME_ID.DESSERT}&gameType=${GameType.Adventure}&isDark=true`,
    set: pair(),
  },
  quiz: {
    about:
      'two players in one room of a quiz: when both have opened their route, the first can start the quiz',
    set: (store, regionCode) => seatPlayers(store, regionCode, GAME_ID.QUIZ, 'OxGame'),
  },
  'quiz-lobby': {
    about: 'two players at the list of rooms for the quiz',
    route: `RoomList?gameId=${GAME_ID.QUIZ}&gameType=${GameType.Quiz}&isPink=true`,
    set: pair(),
  },
};
