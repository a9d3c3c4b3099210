import { announceMember } from '@/api/rooms';
import type { RoomInfo, RoomType } from '@/api/rooms/records';
import { auth, navigate } from '@/session';

/** For somebody whom the back end has let in: the host learns of it before the table opens. */
export async function openTradeRoom({ id, title }: Pick<RoomInfo, 'id' | 'title'>, roomType: RoomType) {
  await announceMember(id, auth.getState().userInfo.uid);
  navigate('Trade', { tradeRoomId: id, title: title ?? '', roomType });
}
