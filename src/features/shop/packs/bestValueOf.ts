interface Pack {
  id: number;
  price: number;
  amount: number;
}

/** The pack that gives most for its price; none when all give the same. */
export function bestValueOf(packs: readonly Pack[]): number | undefined {
  const byValue = [...packs].sort((a, b) => b.amount / b.price - a.amount / a.price);
  const [best] = byValue;
  const worst = byValue.at(-1);
  return best && worst && best.amount / best.price > worst.amount / worst.price ? best.id : undefined;
}
