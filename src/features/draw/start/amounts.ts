export const MOST_FIDGETS = 10;
export const QUICK_AMOUNTS = [1, 5, MOST_FIDGETS] as const;

interface Purse {
  /** POP for one fidget. */
  price: number;
  /** The player's POP. */
  coin: number;
}

export const canPay = (amount: number, { price, coin }: Purse) => coin >= price * amount;
export const canAddOne = (amount: number, purse: Purse) => amount < MOST_FIDGETS && canPay(amount + 1, purse);
export const canDraw = (amount: number, purse: Purse) => amount > 0 && canPay(amount, purse);
