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
/** On maps that players have built everybody walks about as they like. */
export const isFreeRoam = ({ type, rule }: Pick<GameInfo, 'type' | 'rule'>) =>
  type === GameType.Adventure && rule === FREE_ROAM;

/** The rooms of games tell by themselves who has come. */
export function openGameRoom(game: GameInfo, roomId: number) {
  const route = game.type === GameType.Quiz ? 'OxGame' : isFreeRoam(game) ? 'CustomGame' : 'Game';
  navigate(route, { roomId, gameId: game.id });
}
