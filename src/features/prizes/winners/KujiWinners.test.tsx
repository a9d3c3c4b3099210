import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { KujiWinners } from './KujiWinners';

it('has a label for screen readers while the winners load, and when there are none', () => {
  const { rerender } = render(<KujiWinners announces={undefined} />);
  expect(screen.getByRole('button', { name: 'Recent winners' })).toBeTruthy();
  rerender(<KujiWinners announces={[]} />);
  expect(screen.getByRole('button', { name: /be the first to draw/ })).toBeTruthy();
});
