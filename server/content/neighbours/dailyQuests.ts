import type { QUEST_TYPE } from '../../../src/api/npc/records.ts';
import type { Words } from '../Words.ts';
import type { Reward } from '../Prize.ts';

export interface DailyQuest {
  id: number;
  type: QUEST_TYPE;
  name: Words;
  target: number;
  reward: Reward;
}

const quest = (
  id: number,
  type: QUEST_TYPE,
  target: number,
  reward: Reward,
  ko: string,
  en: string,
): DailyQuest => ({ id, type, target, reward, name: { ko, en } });

/** The same every day, one of each type. `npm run world -- economy` shows how much players earn in a year. */
export const dailyQuests: readonly DailyQuest[] = [
  quest(1, 'DRAW', 5, { pop: 80 }, '토뭉이 5개 뽑기', 'Draw 5 fidgets'),
  quest(2, 'TRADE', 1, { pop: 100 }, '다른 친구와 거래하기', 'Trade with another player'),
  quest(3, 'PROFILE', 1, { pop: 20 }, '거래방에서 상대 프로필 보기', "Tap a trade partner's profile"),
  quest(4, 'FRIEND_REQUEST', 1, { cube: 2 }, '친구 요청 보내기', 'Ask somebody to be friends'),
  quest(5, 'CREATE_ROOM', 1, { pop: 40 }, '공개 거래방 열기', 'Open a public trade room'),
  quest(6, 'INVENTORY', 1, { pop: 30 }, '콜북 꾸미기', 'Arrange an inventory'),
  quest(7, 'EXCHANGE', 3, { pop: 30 }, '블랙홀에 토뭉이 3개 먹이기', 'Feed the black hole 3 fidgets'),
  // Item 1 is a fidget, the Mochi Pig.
  quest(8, 'ROULETTE', 1, { itemId: 1 }, '룰렛 1번 돌리기', 'Spin a lucky wheel'),
];
