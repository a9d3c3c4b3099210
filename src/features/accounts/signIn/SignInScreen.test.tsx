import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { UsersAPI } from '@/api/users';
import { createTestScreen } from '@/ui/page/testScreen';
import { SignInScreen } from './SignInScreen';

it('does not refuse a password that the player has corrected before the answer to the wrong one came', async () => {
  let answer = () => {};
  const signIn = vi
    .spyOn(UsersAPI, 'signIn')
    .mockReturnValue(new Promise((resolve) => (answer = () => resolve({ statusCode: 522 } as never))));
  render(<SignInScreen />, createTestScreen());
  const type = (label: string, value: string) =>
    fireEvent.change(screen.getByLabelText(label), { target: { value } });
  const press = () => act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Log in' })));
  type('Username', 'mia123');
  type('Password', 'secrte');
  await press();
  type('Password', 'secret');
  await act(async () => answer());
  expect(screen.queryByText(/incorrect/)).toBeNull();
  await press();
  expect(signIn).toHaveBeenCalledTimes(2);
  await act(async () => answer());
  expect(screen.queryByText(/incorrect/)).not.toBeNull();
});
