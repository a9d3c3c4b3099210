export { OwnerRanking } from './OwnerRanking';
export type { OwnRow, RankedOwner } from './rankOwners';
export { useKujiRanking } from './useKujiRanking';
export { useOwnerRanking } from './useOwnerRanking';
