import type { KujiInfo } from '@/api/kuji/records';

/** The id of the board on which a draw costs a photocard of version A. */
const FIRST = 30;

/** The files' letters are the other way round: `miniB` is the pink photocard, version A. */
const versions = {
  A: {
    colour: 'Pink',
    mini: 'miniB',
    sticker: 'sticker_pink',
    title: 'FirstTicket',
    missing: 'noFirstTicket',
  },
  B: {
    colour: 'Blue',
    mini: 'miniA',
    sticker: 'sticker_blue',
    title: 'SecondTicket',
    missing: 'noSecondTicket',
  },
} as const;

/** The texts and pictures of the photocards with which a player draws from a board. */
export const photocardOf = ({ id }: Pick<KujiInfo, 'id'>) => versions[id === FIRST ? 'A' : 'B'];
