import { BaseAPI } from '../BaseAPI';
import type { RoomsEndpoints } from './records';

/** What changes a room is asked again until it is answered: a player must not be left between two rooms. */
export class RoomsAPIHandler extends BaseAPI<RoomsEndpoints> {
  readonly URL = '/rooms';

  getServers = this.endpoint('GET /rooms/servers');
  getAvailableRooms = this.endpoint('GET /rooms/available');
  getAvailableRoomsV2 = this.endpoint('GET /rooms/availableV2');
  getAvailableRoomsV3 = this.endpoint('GET /rooms/availableV3');
  getRoomsInfo = this.endpoint('GET /rooms/info');
  getRoomMapSetting = this.endpoint('GET /rooms/mapSetting');
  createRoom = this.onceEndpoint('POST /rooms/createRoom');
  openRoom = this.onceEndpoint('POST /rooms/open');
  setRoomTitle = this.endpoint('POST /rooms/title');
  enterRoom = this.onceEndpoint('POST /rooms/enterRoom');
  leaveRoom = this.onceEndpoint('POST /rooms/leaveAlone');
  getRoomEventInfoByRoomEventId = this.endpoint('GET /rooms/roomEventInfo');
  saveRoomItems = this.onceEndpoint('POST /rooms/roomItems');
}

export const RoomsAPI = new RoomsAPIHandler();
