import { locale } from '../locale';

/** What the stand-in store sells, with its prices in Korea and elsewhere. */
const SHELF: Readonly<Record<string, readonly [won: number, dollars: number, ko: string, en: string]>> = {
  cube_100: [1500, 0.99, '큐브 100개', '100 Cubes'],
  cube_500: [6900, 4.49, '큐브 500개', '500 Cubes'],
  cube_1000: [12_000, 8.99, '큐브 1,000개', '1,000 Cubes'],
  cube_3000: [33_000, 23.99, '큐브 3,000개', '3,000 Cubes'],
  pop_5000: [1500, 0.99, '5,000 POP', '5,000 POP'],
  promo_1: [2500, 1.99, '첫 만남 꾸러미', 'Welcome Bundle'],
};

export interface ProductDescription {
  name: string;
  localizedPrice: string;
}

/** What the stand-in store says about a product; undefined for what it does not sell. */
export function describeProduct(storeProductId: string): ProductDescription | undefined {
  const product = SHELF[storeProductId];
  if (!product) return undefined;
  const [won, dollars, ko, en] = product;
  return {
    name: locale.getLocales()[0]?.languageCode === 'ko' ? ko : en,
    localizedPrice: locale.getCountry() === 'KR' ? `₩${won.toLocaleString('en')}` : `$${dollars.toFixed(2)}`,
  };
}
