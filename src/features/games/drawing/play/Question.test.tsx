import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { NextShape } from './Question';

it('announces the next shape also if it is the same as the previous one', () => {
  const order = { targets: [0, 0], isWrong: false };
  const { rerender } = render(<NextShape order={{ ...order, at: 0 }} />);
  const first = screen.getByRole('img', { name: 'Draw: a line across' });
  const region = first.closest('[aria-live]');
  rerender(<NextShape order={{ ...order, at: 1 }} />);
  const second = screen.getByRole('img', { name: 'Draw: a line across' });
  // Screen readers only announce what is new within an element that was there before.
  expect(second).not.toBe(first);
  expect(second.closest('[aria-live]')).toBe(region);
});
