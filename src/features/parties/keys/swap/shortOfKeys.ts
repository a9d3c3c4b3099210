import { isKoreanEdition } from '@/platform/locale/contract';

/** In the language of the edition, in which the back end has named the key. */
export function shortOfKeys(name: string, regionCode: string, wasRefused = false): string {
  if (!isKoreanEdition(regionCode)) return `You don't have enough "${name}"s. Try again later.`;
  return `${name}가 부족합니다. ${wasRefused ? '나중에 다시 시도해주세요.' : '10개를 모아주세요!'}`;
}
