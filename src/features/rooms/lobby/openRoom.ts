import { announceMember } from '@/api/rooms';
import { GameType, type GameInfo } from '@/api/games/records';
import type { RoomInfo, RoomType } from '@/api/rooms/records';
import { auth, navigate } from '@/session';

/** For somebody whom the back end has let in: the host learns of it before the table opens. */
export async function openTradeRoom({ id, title }: Pick<RoomInfo, 'id' | 'title'>, roomType: RoomType) {
  await announceMember(id, auth.getState().userInfo.uid);
  navigate('Trade', { tradeRoomId: id, title: title ?? '', roomType });
}

export const isTradeGame = ({ rule }: Pick<GameInfo, 'rule'>) => rule === 0;

const FREE_ROAM = 2;

/** The rooms of games tell by themselves who has come. */
export function openGameRoom({ id: gameId, type, rule }: GameInfo, roomId: number) {
  const route = type === GameType.Quiz ? 'OxGame' : rule === FREE_ROAM ? 'CustomGame' : 'Game';
  navigate(route, { roomId, gameId });
}
