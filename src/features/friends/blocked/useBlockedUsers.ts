import { UsersAPI } from '@/api/users';
import type { BlockInfo } from '@/api/users/records';
import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { usePagedList } from '@/ui';
import { unblockPlayer } from '../state/block';

const PAGE = 50;

/** Whom the player has blocked. An unblocked one is gone at once, and back if that failed. */
export function useBlockedUsers() {
  const list = usePagedList<BlockInfo>({
    firstKey: 0,
    keyOf: ({ id }) => id,
    load: async (lastBlockId) =>
      (await UsersAPI.getBlockUserList({ lastBlockId, limit: PAGE })).blockInfoWithGetterBasicUserInfoList,
  });
  const { setItems, reload } = list;
  const unblock = async (uid: number) => {
    setItems((items) => items.filter(({ blockGetterUid }) => blockGetterUid !== uid));
    try {
      await unblockPlayer(uid);
    } catch (error) {
      showUnknownErrorAlert(error);
      await reload();
    }
  };
  return { list, unblock };
}
