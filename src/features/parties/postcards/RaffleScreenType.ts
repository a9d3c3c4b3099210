/** The raffle's screens. The back button leads from the others to `default`. */
export enum RaffleScreenType {
  default = 0,
  sendLetter = 1,
  myLetter = 2,
  winner = 3,
}
