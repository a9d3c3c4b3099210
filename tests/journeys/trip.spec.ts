import type { Page, Route } from '@playwright/test';
import { expect, loseAnswer, tab, test } from './world';

const pip = (page: Page) => page.getByRole('button', { name: /^Pip's Bubble Trips, / });
const bubble = (page: Page) => page.getByRole('button', { name: 'Tap the bubble' });

/** The first fidget of a new player. */
const pig = (page: Page) => page.getByRole('button', { name: 'Mochi Pig, 2' });

test('a fidget comes back from its trip with one souvenir, even when the answer is lost', async ({
  enter,
  runScene,
  world,
}) => {
  const mia = await runScene('newcomer');
  const page = await enter(mia, { search: '?ads=none' });
  await tab(page, 'Neighbours').click();
  await pip(page).click();
  // The key puts the fidget into the bubble, as dragging it there does.
  await pig(page).press('ArrowUp');
  await expect(page.getByRole('timer')).toHaveText(/^00:0[23]:\d\d$/, { timeout: 20_000 });
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(pip(page)).toContainText(/00:0[23]:\d\d/);

  // Ends the trip now.
  await world.run('trip', mia.username, '0');
  await pip(page).click();
  await expect(bubble(page)).toBeVisible({ timeout: 20_000 });
  await page.route('**/npc/receiveOfflineReward', loseAnswer, { times: 1 });
  await bubble(page).dblclick();
  const souvenir = page.getByRole('dialog', { name: /^Get / });
  await souvenir.getByRole('button', { name: 'Confirm' }).click();
  await expect(pig(page)).toBeVisible();
  await expect(page.getByText('Put the fidget in the bubble')).not.toHaveCount(0);
  expect(await world.run('check')).toMatchObject({ faults: [] });
});

test('a fidget whose trip cannot start stays with the player, who can close the screen', async ({
  enter,
  runScene,
}) => {
  const page = await enter(await runScene('newcomer'), { search: '?ads=none' });
  await tab(page, 'Neighbours').click();
  await pip(page).click();
  const refuse = (route: Route) => route.fulfill({ json: { statusCode: 400 } });
  await page.route('**/npc/dispatchOfflineReward', refuse, { times: 1 });
  await pig(page).press('ArrowUp');
  await page.getByRole('button', { name: 'OK' }).click({ timeout: 15_000 });
  await expect(pig(page)).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(pip(page)).toBeVisible();
});

test('a souvenir that the player missed by closing the app is shown once, at the next visit', async ({
  enter,
  runScene,
  world,
}) => {
  // In this scene a fidget is back from its trip, and its souvenir has not been collected.
  const page = await enter(await runScene('returning'), { search: '?ads=none' });
  await tab(page, 'Neighbours').click();
  await pip(page).click();
  const answer = page.waitForResponse('**/npc/receiveOfflineReward');
  await bubble(page).click({ timeout: 20_000 });
  await answer;
  await page.reload();

  await tab(page, 'Neighbours').click();
  await pip(page).click();
  const souvenir = page.getByRole('dialog', { name: /^Get / });
  await souvenir.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  await pip(page).click();
  await expect(page.getByText('Put the fidget in the bubble')).not.toHaveCount(0);
  await expect(souvenir).toHaveCount(0);
  expect(await world.run('check')).toMatchObject({ faults: [] });
});
