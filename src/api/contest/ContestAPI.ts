import { BaseAPI } from '../BaseAPI';
import type { ContestEndpoints } from './records';

export class ContestAPIHandler extends BaseAPI<ContestEndpoints> {
  readonly URL = '/contest';

  getInfo = this.endpoint('GET /contest/info');
  getNotice = this.endpoint('GET /contest/notice');
  getContestItems = this.endpoint('GET /contest/item', { contestItems: [] });
  getVoteInfo = this.endpoint('GET /contest/vote', { contestItemIds: [] });
  getComments = this.endpoint('GET /contest/comment', { contestItemComments: [] });
  // A repeated request must not vote, comment or report a second time.
  voteToItem = this.idempotentEndpoint('POST /contest/vote');
  writeComment = this.idempotentEndpoint('POST /contest/comment');
  reportComment = this.idempotentEndpoint('POST /contest/report');
  deleteComment = this.idempotentEndpoint('POST /contest/deleteComment');
  commentLike = this.idempotentEndpoint('POST /contest/commentLike');
}

export const ContestAPI = new ContestAPIHandler();
