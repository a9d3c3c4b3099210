import { BaseAPI } from '../BaseAPI';
import type { ContestEndpoints } from './records';

export class ContestAPIHandler extends BaseAPI<ContestEndpoints> {
  readonly URL = '/contest';

  getInfo = this.endpoint('GET /contest/info');
  getNotice = this.endpoint('GET /contest/notice');
  getContestItems = this.endpoint('GET /contest/item');
  getVoteInfo = this.endpoint('GET /contest/vote');
  getComments = this.endpoint('GET /contest/comment');
  // A repeated request must not vote, comment or report a second time.
  voteToItem = this.onceEndpoint('POST /contest/vote');
  writeComment = this.onceEndpoint('POST /contest/comment');
  reportComment = this.onceEndpoint('POST /contest/report');
  deleteComment = this.onceEndpoint('POST /contest/deleteComment');
  commentLike = this.onceEndpoint('POST /contest/commentLike');
}

export const ContestAPI = new ContestAPIHandler();
