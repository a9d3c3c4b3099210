export * from './records';
export * from './RoomsAPI';
export { announceMember, followChanges, roomDocuments, writeRoomDocument } from './liveRooms';
