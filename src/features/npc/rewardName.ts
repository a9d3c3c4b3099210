/** "200 POP", "3 Wave Coin"; a single fidget goes by its name alone. */
export const rewardName = ({
  amount,
  name,
  itemId,
}: {
  amount: number;
  name: string;
  itemId: number | null;
}) => (itemId !== null && amount === 1 ? name : `${amount} ${name}`);
