export { KujiRankContainer } from './KujiRankContainer';
export { OwnerRanking } from './OwnerRanking';
export type { OwnRow, RankedOwner } from './rankOwners';
