import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { BlockedUserItem } from './BlockedUserItem';

it('names a blocked player whose account has been erased "Unknown"', () => {
  const blockedUser = { id: 2, blockGetterUid: 7, blockGetter: { uid: 7, username: '' } };
  render(<BlockedUserItem blockedUser={blockedUser} onPress={() => {}} onPressCancelBlock={() => {}} />);
  expect(screen.getByText('Unknown')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Unblock, Unknown' })).toBeTruthy();
});
