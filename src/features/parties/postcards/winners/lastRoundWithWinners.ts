import { RaffleReplyStatus, type RaffleInfo, type UserRaffle } from '@/api/secondAnniversary';

export const hasWon = ({ raffleReply }: Pick<UserRaffle, 'raffleReply'>) =>
  raffleReply?.isWin === RaffleReplyStatus.WIN;

/**
 * The number of the newest round that has winners, 0 if none has: mostly the one before the running round. The running round
 * itself has winners from the draw until the back end begins the next round.
 */
export const lastRoundWithWinners = ({ id, raffleItems }: RaffleInfo): number =>
  raffleItems.some(({ userRaffles }) => userRaffles?.some(hasWon)) ? id : id - 1;
