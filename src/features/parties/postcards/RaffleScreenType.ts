/** What the raffle shows; the back button leads from all others to the first. */
export enum RaffleScreenType {
  default = 0,
  sendLetter = 1,
  myLetter = 2,
  winner = 3,
}
