import type { Route } from '@playwright/test';
import { expect, loseAnswer, test } from './world';

test('the event roulette gives its prize once, even when the answer after the ad is lost', async ({
  enter,
  runScene,
  world,
}) => {
  const page = await enter(await runScene('popular'), { search: '?ads=instant' });
  const mascot = page.getByRole('button', { name: 'Event roulette' });
  const watch = page.getByRole('button', { name: /Watch ADs/ });
  // The mascot walks, so an ordinary click may miss it.
  await expect(async () => {
    await mascot.dispatchEvent('click');
    await expect(watch).toBeVisible({ timeout: 2000 });
  }).toPass();

  const losePost = (route: Route) =>
    route.request().method() === 'POST' ? loseAnswer(route) : route.continue();
  await page.route('**/dailyEventRoulette', losePost);
  await watch.click();
  await expect(page.getByText('The connection was lost')).toBeVisible({ timeout: 20_000 });
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'Close the wheel' })).toBeEnabled();
  await page.unroute('**/dailyEventRoulette');
  await expect(page.getByText(/^You won \d+ .+!$/).first()).toBeVisible({ timeout: 30_000 });
  await page.getByRole('button', { name: 'Confirm' }).last().click();

  // The mascot sleeps after the spin, and the first press may only wake it.
  await expect(async () => {
    await mascot.dispatchEvent('click');
    await expect(page.getByText('Already rewarded today.')).toBeVisible({ timeout: 2000 });
  }).toPass();
  expect(await world.run('check')).toMatchObject({ isClean: true });
});
