import type { UserSetting } from '../../../src/api/users/records.ts';
import type { Store } from '../../store/Store.ts';

export function pushSettingsOf(store: Store, uid: number): UserSetting {
  const sql =
    'SELECT friend AS friendPush, invite AS invitePush, chat AS chatPush FROM push_settings WHERE uid = ?';
  return store.one<UserSetting>(sql, uid) ?? { friendPush: 1, invitePush: 1, chatPush: 1 };
}
