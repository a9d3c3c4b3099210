import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { billing, type Purchase, type PurchaseFailure } from '@/platform/billing';
import { PurchaseSheet } from './PurchaseSheet';

let purchases: Purchase[];
let failures: PurchaseFailure[];
let removers: (() => void)[];
let receipts = 0;

function listen() {
  removers.push(
    billing.onPurchase((purchase) => purchases.push(purchase)),
    billing.onPurchaseFailure((failure) => failures.push(failure)),
  );
}

beforeEach(() => {
  [purchases, failures, removers] = [[], [], []];
  vi.stubGlobal('fetch', async () => {
    receipts += 1;
    return Response.json({
      receipt: `receipt ${receipts}`,
      transactionId: `${receipts}`,
      transactionDate: 1,
    });
  });
  render(<PurchaseSheet />);
});
afterEach(async () => {
  removers.forEach((remove) => remove());
  await billing.disconnect();
  vi.unstubAllGlobals();
});

async function buy(storeProductId: string) {
  let outcome: Promise<string> | undefined;
  act(() => {
    outcome = billing.requestPurchase(storeProductId, 'mia').then(
      () => 'bought',
      () => 'not bought',
    );
  });
  return {
    press: async (name: string) => fireEvent.click(await screen.findByRole('button', { name })),
    outcome,
  };
}

it('completes a purchase when the player presses "Buy", and reports the receipt', async () => {
  listen();
  const { press, outcome } = await buy('cube_100');
  expect(screen.getByText('100 Cubes')).toBeTruthy();
  await press('Buy');
  expect(await outcome).toBe('bought');
  expect(purchases).toMatchObject([
    { storeProductId: 'cube_100', state: 'purchased', receipt: `receipt ${receipts}` },
  ]);
  await waitFor(() => expect(screen.queryByText('100 Cubes')).toBeNull());
});

it('reports whether a purchase was cancelled or has failed', async () => {
  listen();
  const cancelled = await buy('pop_5000');
  await cancelled.press('Cancel');
  expect(await cancelled.outcome).toBe('not bought');
  vi.stubGlobal('fetch', async () => Response.json({}, { status: 500 }));
  const failed = await buy('pop_5000');
  await failed.press('Buy');
  expect(await failed.outcome).toBe('not bought');
  expect(failures.map(({ cancelled: isCancelled }) => isCancelled)).toEqual([true, false]);
  expect(purchases).toEqual([]);
});

it('reports unfinished purchases again after a restart until they are finished', async () => {
  for (const id of ['cube_100', 'promo_1']) {
    const { press, outcome } = await buy(id);
    await press('Buy');
    await outcome;
  }
  await billing.connect();
  listen();
  await waitFor(() => expect(purchases).toHaveLength(2));
  await billing.finishPurchase(purchases[0] as Purchase);
  expect(purchases.map(({ storeProductId }) => storeProductId)).toEqual(['cube_100', 'promo_1']);

  await billing.connect();
  await waitFor(() => expect(purchases).toHaveLength(3));
  expect(purchases[2]).toMatchObject({ storeProductId: 'promo_1', account: 'mia' });
  await billing.finishPurchase(purchases[2] as Purchase);
  await billing.connect();
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(purchases).toHaveLength(3);
});
