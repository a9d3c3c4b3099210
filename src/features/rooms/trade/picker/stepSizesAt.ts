/** 1 to 10 by ones, to 100 by tens, to 1000 by hundreds. */
const sizeUp = (amount: number) => (amount < 10 ? 1 : amount < 100 ? 10 : 100);
const sizeDown = (amount: number) => (amount <= 10 ? 1 : amount <= 100 ? 10 : 100);

/** How far the buttons for more and fewer change an amount, 0 if they can't. `most` is the largest possible amount. */
export const stepSizesAt = (amount: number, most: number) => ({
  up: amount + sizeUp(amount) <= most ? sizeUp(amount) : 0,
  down: amount > 1 ? sizeDown(amount) : 0,
});
