import { BaseAPI } from '../BaseAPI';
import type { FriendEndpoints } from './records';

export class FriendAPIHandler extends BaseAPI<FriendEndpoints> {
  readonly URL = '/friend';

  updateFavoriteFriend = this.endpoint('POST /friend/favorite');
  updateNickname = this.endpoint('POST /friend/nickname');
  getFriendList = this.endpoint('GET /friend/list', { friendWithBasicUserInfoList: [] });
  getFavoriteFriendList = this.endpoint('GET /friend/favorite', { favoriteFriendWithBasicUserInfoList: [] });
  getRequestingFriendList = this.endpoint('GET /friend/requesting/list');
  getRequestedFriendList = this.endpoint('GET /friend/requested/list', { requestWithBasicUserInfoList: [] });
  requestFriend = this.endpoint('POST /friend/request');
  deleteFriend = this.endpoint('DELETE /friend/');
  acceptFriendRequest = this.endpoint('PATCH /friend/request/accept');
  declineFriendRequest = this.endpoint('PATCH /friend/request/decline');
  getFriendAndRequest = this.endpoint('GET /friend/friendAndRequest');
  getMutualFriendStatus = this.endpoint('GET /friend/mutualStatus');
  getAllFriendWithBasicUserInfoList = this.endpoint('GET /friend/all', { friendWithBasicUserInfoList: [] });
}

export const FriendAPI = new FriendAPIHandler();
