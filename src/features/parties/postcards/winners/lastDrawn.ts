import { RaffleReplyStatus, type RaffleInfo, type UserRaffle } from '@/api/secondAnniversary';

export const hasWon = ({ raffleReply }: Pick<UserRaffle, 'raffleReply'>) =>
  raffleReply?.isWin === RaffleReplyStatus.WIN;

/**
 * The newest round that has winners, 0 before the first. Where the next one begins only at midnight, that is the one that
 * still counts as running.
 */
export const lastDrawn = ({ id, raffleItems }: RaffleInfo): number =>
  raffleItems.some(({ userRaffles }) => userRaffles.some(hasWon)) ? id : id - 1;
