import { expect, it } from 'vitest';
import { decideFriendStatus, FriendRequestStatus, FriendStatus } from './records';

const { REJECTED, AWAIT, DONE } = FriendRequestStatus;
const { FRIEND, DELETED } = FriendStatus;
const EARLY = '2024-05-01T09:00:00';
const ENDED_AT = '2024-05-01T10:00:00';
const LATE = '2024-05-01T11:00:00';

const request = (requestStatus: FriendRequestStatus | null, updatedAt = LATE) =>
  requestStatus === null ? null : { requestStatus, updatedAt };

it.each([
  [null, null, 'CanRequest'],
  [AWAIT, null, 'AlreadyRequested'],
  [REJECTED, null, 'CanRequest'],
  [DONE, null, 'Friend'],
  [null, AWAIT, 'WaitingForYouToAccept'],
  [null, REJECTED, 'CanRequest'],
  [REJECTED, DONE, 'Friend'],
  [AWAIT, AWAIT, 'WaitingForYouToAccept'],
  [REJECTED, AWAIT, 'WaitingForYouToAccept'],
  [AWAIT, REJECTED, 'AlreadyRequested'],
  [REJECTED, REJECTED, 'CanRequest'],
])(
  'sent request %s, received request %s (-1 rejected, 0 waiting, 1 accepted): %s',
  (mine, theirs, status) => {
    expect(decideFriendStatus(null, request(mine), request(theirs))).toBe(status);
  },
);

it.each([
  ['friends stay friends whatever their requests say', FRIEND, request(REJECTED), 'Friend'],
  ['a request from before the friendship ended does not count', DELETED, request(DONE, EARLY), 'CanRequest'],
  [
    'a request from the moment at which the friendship ended does not count',
    DELETED,
    request(DONE, ENDED_AT),
    'CanRequest',
  ],
  ['a request from after the friendship ended counts', DELETED, request(DONE, LATE), 'Friend'],
])('%s', (_, friendStatus, mine, status) => {
  expect(decideFriendStatus({ friendStatus, updatedAt: ENDED_AT }, mine, null)).toBe(status);
});
