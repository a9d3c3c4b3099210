import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { NewPassword } from './NewPassword';

test.each([
  ['secret', 'secret', true],
  ['a'.repeat(24), 'a'.repeat(24), true],
  ['a'.repeat(25), 'a'.repeat(25), false],
  ['short', 'short', false],
  ['secret', 'secreT', false],
  // The same as the username.
  ['mia123', 'mia123', false],
])('accepts the password "%s", repeated as "%s": %s', (password, repeated, isAccepted) => {
  const handleSignUp = vi.fn();
  render(<NewPassword username="mia123" canSignUp onSignUp={handleSignUp} />);
  fireEvent.change(screen.getByLabelText('Password'), { target: { value: password } });
  fireEvent.change(screen.getByLabelText('Re-enter password'), { target: { value: repeated } });
  fireEvent.click(screen.getByRole('button', { name: 'Sign Up' }));
  if (isAccepted) expect(handleSignUp).toHaveBeenCalledWith(password);
  else expect(handleSignUp).not.toHaveBeenCalled();
});
