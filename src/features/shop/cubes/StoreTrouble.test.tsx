import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { billing } from '@/platform/billing';
import { StoreTrouble } from './StoreTrouble';

// `hoisted` runs this before the imports above, which read the setting.
vi.hoisted(() => vi.stubEnv('EXPO_PUBLIC_BILLING', 'store'));

it('sends the players of a release from their browser to their phone: it would take no payment here', async () => {
  expect(await billing.getProducts(['cube_100'])).toEqual([]);
  render(<StoreTrouble />);
  expect(screen.getByText('You can buy cubes in the app on your phone.')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});
