import type { UserRedeemInfo } from '../../../src/api/users/records.ts';
import { avatarById, avatarInfo } from '../../content/avatars.ts';
import { itemById } from '../../content/items.ts';
import { rewardPicture } from '../../content/pictures.ts';
import type { Player } from '../../frame/Player.ts';
import type { Store } from '../../store/Store.ts';

type RedeemType = UserRedeemInfo['redeemItem']['type'];

interface RedeemRow {
  id: number;
  type: RedeemType;
  ref: number;
  amount: number;
}

/** Leaves a present that the player opens on the home tab. */
export function leaveRedeem(store: Store, uid: number, type: RedeemType, amount: number, ref = 0): void {
  store.run('INSERT INTO redeems (uid, type, ref, amount) VALUES (?, ?, ?, ?)', uid, type, ref, amount);
}

export function redeemsOf(store: Store, player: Player): UserRedeemInfo[] {
  return store
    .all<RedeemRow>(
      'SELECT id, type, ref, amount FROM redeems WHERE uid = ? AND claimed_at IS NULL ORDER BY id',
      player.uid,
    )
    .map((row) => ({
      id: row.id,
      redeemItem: {
        ...describe(store, player, row),
        type: row.type,
        amount: row.amount,
        redeemTypeId: row.ref,
      },
    }));
}

function describe(
  store: Store,
  { regionCode }: Player,
  { type, ref }: RedeemRow,
): { name: string; imagePath: string } {
  if (type === 'pop') return { name: 'POP', imagePath: rewardPicture('pop') };
  if (type === 'cube') return { name: 'Cube', imagePath: rewardPicture('cube') };
  const avatar = type === 'avatar' ? avatarById(ref) : undefined;
  const thing = avatar ? avatarInfo(avatar, regionCode) : itemById(ref, regionCode, store.now());
  return { name: thing?.name ?? '', imagePath: thing?.imagePath ?? '' };
}
