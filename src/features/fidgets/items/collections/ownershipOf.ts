import { UserCollectionItemStatus } from '@/api/collections/records';

/** Whether a player owns a fidget now, has owned it (`count` is 0), or never has (`count` is -1). */
export function ownershipOf(count: number): UserCollectionItemStatus {
  if (count > 0) return UserCollectionItemStatus.OWNED;
  return count < 0 ? UserCollectionItemStatus.UNKNOWN : UserCollectionItemStatus.NOT_OWNED;
}
