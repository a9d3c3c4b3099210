const KINDS = [
  { word: 'cube', name: 'Cubes', won: 11, dollars: 0.0099 },
  { word: 'pop', name: 'POP', won: 0.66, dollars: 0.000598 },
  { word: 'promo', name: 'Special offer', won: 3300, dollars: 2.99 },
];

export interface ProductDescription {
  name: string;
  localizedPrice: string;
}

/** What the stand-in store says about a product such as `cube_100`; undefined for what it does not sell. */
export function describeProduct(storeProductId: string, country: string): ProductDescription | undefined {
  const kind = KINDS.find(({ word }) => storeProductId.includes(word));
  if (!kind) return undefined;
  const isOffer = kind.word === 'promo';
  const amount = Number(storeProductId.split('_')[1]) || 0;
  const pieces = isOffer ? 1 : amount;
  return {
    name: isOffer ? kind.name : `${amount.toLocaleString('en')} ${kind.name}`,
    localizedPrice:
      country === 'KR'
        ? `₩${Math.max(100, Math.round((pieces * kind.won) / 100) * 100).toLocaleString('en')}`
        : `$${Math.max(0.99, Math.round(pieces * kind.dollars) - 0.01).toFixed(2)}`,
  };
}
