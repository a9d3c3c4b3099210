/** The views of the friends' page, as links name them. */
export enum FriendScreenTabStatus {
  FriendRequests = 0,
  LisfOfFriend = 1,
}
