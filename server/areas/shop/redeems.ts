import type { ShopEndpoints } from '../../../src/api/shop/records.ts';
import type { UserRedeemInfo } from '../../../src/api/users/records.ts';
import { avatarById, avatarInfo } from '../../content/avatars.ts';
import { itemById } from '../../content/items.ts';
import { rewardPicture } from '../../content/pictures.ts';
import { say, type Words } from '../../content/Words.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import type { Player } from '../../frame/Player.ts';
import { refuse } from '../../frame/refuse.ts';
import { id } from '../../frame/request.ts';
import type { Goods } from '../../store/Goods.ts';
import type { Store } from '../../store/Store.ts';
import { owns } from './offers.ts';

const endpoint = endpointsOf<ShopEndpoints>();

const CLAIMED_BEFORE = 400;
const TITLE: Words = { ko: '반가운 선물이 왔어요', en: 'A present for you' };

export const redeems = [
  endpoint('POST /shop/receiveReward', {
    request: { userRedeemId: id() },
    run: ({ store, player: { uid }, request }) => {
      const sql = 'SELECT id, type, ref, amount FROM redeems WHERE id = ? AND uid = ? AND claimed_at IS NULL';
      const redeem = store.one<RedeemRow>(sql, request.userRedeemId, uid) ?? refuse(CLAIMED_BEFORE);
      store.run('UPDATE redeems SET claimed_at = ? WHERE id = ?', store.now(), redeem.id);
      store.ledger.settle(uid, {
        give: goodsOf(store, uid, redeem),
        reason: 'redeem',
        key: `redeem:${redeem.id}`,
      });
    },
  }),
];

function goodsOf(store: Store, uid: number, { type, ref, amount }: RedeemRow): Goods {
  switch (type) {
    case 'pop':
      return { pop: amount };
    case 'cube':
      return { cube: amount };
    case 'item':
      return { items: [{ itemId: ref, amount }] };
    case 'avatar':
      // One is enough.
      return owns(store, uid, 'avatar', ref) ? {} : { avatars: [ref] };
  }
}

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
        redeemType: { name: say(TITLE, player.regionCode) },
      },
    }));
}

function describe(
  store: Store,
  { regionCode }: Player,
  { type, ref, amount }: RedeemRow,
): { name: string; imagePath: string } {
  if (type === 'pop') return { name: `${amount} POP`, imagePath: rewardPicture('pop') };
  if (type === 'cube')
    return {
      name: say({ ko: `큐브 ${amount}개`, en: amount === 1 ? '1 Cube' : `${amount} Cubes` }, regionCode),
      imagePath: rewardPicture('cube'),
    };
  const avatar = type === 'avatar' ? avatarById(ref) : undefined;
  const thing = avatar ? avatarInfo(avatar, regionCode) : itemById(ref, regionCode, store.now());
  return { name: thing?.name ?? '', imagePath: thing?.imagePath ?? '' };
}
