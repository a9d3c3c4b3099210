import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { FriendAPI } from '@/api/friend';
import type { BasicUserInfo } from '@/api/records';
import { InviteFriendComponent } from './InviteFriendComponent';

const leo: BasicUserInfo = {
  uid: 2,
  username: 'leo',
  userProfile: { displayName: 'Leo', bio: '', userSocialMediaList: [] },
  userAvatar: { avatar: { imagePath: '' } },
  userMeta: { friendCount: 1 },
};
const press = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name })));

it('lets the player try again when the friends fail to load, and when an invitation fails', async () => {
  const load = vi.spyOn(FriendAPI, 'getAllFriendWithBasicUserInfoList');
  load.mockRejectedValueOnce(new Error('no connection'));
  load.mockResolvedValue({ statusCode: 200, friendWithBasicUserInfoList: [{ targetUser: leo }] });
  const invite = vi.fn(async () => {}).mockRejectedValueOnce(new Error('full'));
  await act(async () =>
    render(
      <InviteFriendComponent onInviteHandler={invite} inviteText="Invite" inviteCompleteText="Completed" />,
    ),
  );
  await press('Try again');
  await press('Invite, @leo');
  await press('Invite, @leo');
  expect(invite).toHaveBeenCalledTimes(2);
  expect(screen.getByRole('button', { name: 'Completed, @leo' }).getAttribute('aria-disabled')).toBe('true');
});
