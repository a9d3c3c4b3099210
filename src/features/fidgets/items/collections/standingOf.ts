import { UserCollectionItemStatus } from '@/api/collections/records';

export function standingOf(count: number): UserCollectionItemStatus {
  if (count > 0) return UserCollectionItemStatus.OWNED;
  return count < 0 ? UserCollectionItemStatus.UNKNOWN : UserCollectionItemStatus.NOT_OWNED;
}
