import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { createValue } from '@/platform/createValue';
import { CommentInputBar } from './CommentInputBar';

it('keeps the text typed for one entry when the comment on the previous entry has been posted', () => {
  const draft = createValue('');
  const send = vi.fn<(text: string, onWritten: () => void) => void>();
  const openEntry = () =>
    render(
      <CommentInputBar draft={draft} color="#000000" isBusy={false} onFocus={() => {}} onSubmit={send} />,
    );
  const write = (text: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
  const press = () => fireEvent.click(screen.getByRole('button'));

  const previous = openEntry();
  write('So round!');
  press();
  previous.unmount();
  openEntry();
  write('So flat!');
  // Calls `onWritten` of the first comment: it has been posted.
  send.mock.lastCall?.[1]();
  press();
  expect(send).toHaveBeenLastCalledWith('So flat!', expect.anything());
});
