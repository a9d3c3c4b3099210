import { BaseAPI } from '../BaseAPI';
import { sendUntilAnswered } from '../lostConnection';
import type { InviteEndpoints } from './records';

export class InviteAPIHandler extends BaseAPI<InviteEndpoints> {
  readonly URL = '/invite';
  private readonly ignore = this.endpoint('PATCH /invite/ignore');

  getInvitedList = this.endpoint('GET /invite/invited/list', { inviteInfoList: [] });
  requestInvite = this.endpoint('POST /invite/');
  acceptInvite = this.endpoint('PATCH /invite/accept');
  /** Sent again after a lost answer: the next one may say that the invitation is gone. See `acceptGone`. */
  ignoreInvite: typeof this.ignore = (input) => sendUntilAnswered(() => this.ignore(input));
}

export const InviteAPI = new InviteAPIHandler();
