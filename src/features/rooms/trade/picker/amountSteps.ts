/** 1 to 10 by ones, to 100 by tens, to 1000 by hundreds. */
const sizeUp = (amount: number) => (amount < 10 ? 1 : amount < 100 ? 10 : 100);
const sizeDown = (amount: number) => (amount <= 10 ? 1 : amount <= 100 ? 10 : 100);

/** The steps from an amount; 0 where there is none. `most` is what can be put. */
export const amountSteps = (amount: number, most: number) => ({
  up: amount + sizeUp(amount) <= most ? sizeUp(amount) : 0,
  down: amount > 1 ? sizeDown(amount) : 0,
});
