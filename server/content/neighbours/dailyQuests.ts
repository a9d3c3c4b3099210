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

/**
 * The same every day, one for each thing that can be done. `npm run world -- economy` tells how much players draw for
 * what they earn here and elsewhere.
 */
export const dailyQuests: readonly DailyQuest[] = [
  {
    id: 1,
    type: 'DRAW',
    name: { ko: '토뭉이 5개 뽑기', en: 'Draw 5 fidgets' },
    target: 5,
    reward: { pop: 80 },
  },
  {
    id: 2,
    type: 'TRADE',
    name: { ko: '다른 친구와 거래하기', en: 'Trade with another player' },
    target: 1,
    reward: { pop: 100 },
  },
  {
    id: 3,
    type: 'PROFILE',
    name: { ko: '거래방에서 상대 프로필 보기', en: "Tap a trade partner's profile" },
    target: 1,
    reward: { pop: 20 },
  },
  {
    id: 4,
    type: 'FRIEND_REQUEST',
    name: { ko: '친구 요청 보내기', en: 'Ask somebody to be friends' },
    target: 1,
    reward: { cube: 2 },
  },
  {
    id: 5,
    type: 'CREATE_ROOM',
    name: { ko: '공개 거래방 열기', en: 'Open a public trade room' },
    target: 1,
    reward: { pop: 40 },
  },
  {
    id: 6,
    type: 'INVENTORY',
    name: { ko: '콜북 꾸미기', en: 'Arrange an inventory' },
    target: 1,
    reward: { pop: 30 },
  },
  {
    id: 7,
    type: 'EXCHANGE',
    name: { ko: '블랙홀에 토뭉이 3개 먹이기', en: 'Feed the black hole 3 fidgets' },
    target: 3,
    reward: { pop: 30 },
  },
  {
    id: 8,
    type: 'ROULETTE',
    name: { ko: '룰렛 1번 돌리기', en: 'Spin a lucky wheel' },
    target: 1,
    reward: { itemId: 1 },
  },
];
