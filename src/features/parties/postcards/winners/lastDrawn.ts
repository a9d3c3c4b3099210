import { RaffleReplyStatus, type RaffleInfo, type UserRaffle } from '@/api/secondAnniversary';

export const hasWon = ({ raffleReply }: Pick<UserRaffle, 'raffleReply'>) =>
  raffleReply?.isWin === RaffleReplyStatus.WIN;

/**
 * The newest round that has winners, 0 before the first. That is mostly the one before the running round; but the running
 * round itself has winners if they are drawn already and the next one begins only at midnight.
 */
export const lastDrawn = ({ id, raffleItems }: RaffleInfo): number =>
  raffleItems.some(({ userRaffles }) => userRaffles.some(hasWon)) ? id : id - 1;
