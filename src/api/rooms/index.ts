export * from './records';
export * from './RoomsAPI';
export { announceMember, roomDocuments, writeRoomDocument } from './liveRooms';
