import { BaseAPI } from '../BaseAPI';
import type { InviteEndpoints } from './records';

export class InviteAPIHandler extends BaseAPI<InviteEndpoints> {
  readonly URL = '/invite';

  getInvitedList = this.endpoint('GET /invite/invited/list', { inviteInfoList: [] });
  requestInvite = this.endpoint('POST /invite/');
  acceptInvite = this.endpoint('PATCH /invite/accept');
  ignoreInvite = this.endpoint('PATCH /invite/ignore');
}

export const InviteAPI = new InviteAPIHandler();
