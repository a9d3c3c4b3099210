import { IMAGE_CDN_URL } from '@/api/config';
import { COIN_IDS } from '@/api/items/records';
import { isKoreanEdition } from '@/platform/locale/contract';

const PICTURES = {
  GOLDEN: '2025-07-03/e98009d1-b3da-48e4-ad81-37d0b7358131',
  NORMAL: '2025-07-03/32a8909d-3cab-41e4-9ab9-08ca5d0cc6a5',
  CRASHED: '2025-07-04/961e697b-b631-425b-b155-10c3baff2f2b',
} as const;

export function getCoinInfo(regionCode: string) {
  const coin = (kind: keyof typeof COIN_IDS) => ({
    id: COIN_IDS[kind][isKoreanEdition(regionCode) ? 'KR' : 'others'],
    imagePath: `${IMAGE_CDN_URL}/images/${PICTURES[kind]}.png`,
  });
  return { GOLDEN_COIN: coin('GOLDEN'), NORMAL_COIN: coin('NORMAL'), CRASHED_COIN: coin('CRASHED') };
}
