import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';

it('sends the players of a release from their browser to their phone: it would take no payment here', async () => {
  vi.stubEnv('EXPO_PUBLIC_BILLING', 'store');
  const { billing } = await import('@/platform/billing');
  expect(await billing.getProducts(['cube_100'])).toEqual([]);
  const { StoreTrouble } = await import('./StoreTrouble');
  render(<StoreTrouble />);
  expect(screen.getByText('You can buy cubes in the app on your phone.')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});
