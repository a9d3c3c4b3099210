import { SERVER_TYPE_NUMBER } from '../../../src/api/rooms/records.ts';
import { GAME_ID } from '../../../src/api/games/records.ts';
import { serversOf } from './games.ts';
import { NPC_TRADE_SERVER_ID } from '../neighbours/npcs.ts';
import type { Words } from '../Words.ts';

/** A character of the game that has a trade room. */
export interface TradeCharacter {
  /** The id of the room's `roomEvent`. */
  id: number;
  /** The id of the character's card in the Neighbours tab; 0 for a character whom only the trade lobby shows. */
  npcId: number;
  /** The names of the character's pictures begin with this. */
  kind: string;
  /** The ids of the trade servers on which players find the room. Each server has its own list of rooms. */
  servers: readonly number[];
  /** How the character trades, as a value of `SERVER_TYPE_NUMBER`: by mystery box or by swap. */
  serverType: number;
  temper: 'greedy' | 'generous' | 'undecided';
  name: Words;
  title: Words;
  /** Of the border round the character's picture. */
  colour: string;
  /** The colours of the trade room, by the protocol's names. */
  colors: Readonly<Record<string, string>>;
  texts?: Readonly<Record<string, string>>;
}

const lobbies = [GAME_ID.TRADE_MAIN, GAME_ID.TRADE_GLOBAL].flatMap((game) => serversOf(game)[0]?.id ?? []);

/** Dodo must be the first: the Neighbours tab opens the first room from his card. */
export const tradeCharacters: readonly TradeCharacter[] = [
  {
    id: 1,
    npcId: 4,
    kind: 'NpcTrade',
    servers: [NPC_TRADE_SERVER_ID],
    serverType: SERVER_TYPE_NUMBER.RANDOM_TRADE,
    temper: 'undecided',
    name: { ko: '도도', en: 'Dodo' },
    title: { ko: '도도의 교환소', en: "Dodo's Swap Stall" },
    colour: '#E98BB0',
    colors: {
      titleColor: '#8A3A60',
      closeButtonColor: '#8A3A60',
      tradeBoardBorderColor: '#F5C3D8',
      nicknameColor: '#C2447F',
      randomBoxBackgroundColor: '#FFF0F6',
      randomBoxBorderColor: '#F5C3D8',
      randomBoxModalTitleColor: '#8A3A60',
      randomBoxModalConfirmColor: '#E0629A',
    },
    texts: {
      randomBoxNameKR: '도도의 모자',
      randomBoxNameUS: "Dodo's hat",
      randomBoxTitleKR: '모자에서 뭐가 나올까?',
      randomBoxTitleUS: "What's in the hat?",
      randomBoxSelectingKR: '뒤적뒤적...',
      randomBoxSelectingUS: 'Rummaging...',
      randomBoxConfirmKR: '가져가기',
      randomBoxConfirmUS: 'Take it',
    },
  },
  {
    id: 2,
    npcId: 6,
    kind: 'EventNpcTrade',
    servers: [NPC_TRADE_SERVER_ID],
    serverType: SERVER_TYPE_NUMBER.COMMON_TRADE,
    temper: 'generous',
    name: { ko: '떠돌이 별', en: 'Wandering Star' },
    title: { ko: '별 상인의 좌판', en: 'The star’s blanket' },
    colour: '#F2B632',
    colors: {
      titleColor: '#3D2470',
      closeButtonColor: '#3D2470',
      tradeBoardBorderColor: '#D9C8F5',
      nicknameColor: '#7B4FC0',
    },
  },
  {
    id: 99,
    npcId: 0,
    kind: 'Ziziroz',
    servers: lobbies,
    serverType: SERVER_TYPE_NUMBER.COMMON_TRADE,
    temper: 'greedy',
    name: { ko: '지지로즈', en: 'Ziziroz' },
    title: { ko: '지지로즈의 특별 거래', en: "Ziziroz's special offer" },
    colour: '#E9732E',
    colors: {
      titleColor: '#7A2F08',
      closeButtonColor: '#7A2F08',
      tradeBoardBorderColor: '#F8D2B8',
      nicknameColor: '#C9571B',
    },
  },
];

export const tradeCharacterById = (id: number) => tradeCharacters.find((one) => one.id === id);
