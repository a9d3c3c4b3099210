import type { Page } from '@playwright/test';
import { middleOf, press, stopClock } from './hand';
import { changeReply, expect, loseAnswer, tabBar, test } from './world';

/** Makes a mole look out of every hole. */
const fillHoles = (page: Page) =>
  page.route(
    '**/moleGame/info',
    changeReply(({ moleGameInfo }: { moleGameInfo: { difficultyInfo: object } }) => {
      Object.assign(moleGameInfo.difficultyInfo, { firstPatternSpeed: 1, zodavProb: 0 });
    }),
  );

/** Taps on two holes at the same moment. */
async function hitTwo(page: Page, ...holes: readonly [number, number]) {
  const touchPoints = [];
  for (const hole of holes)
    touchPoints.push({ id: hole, ...(await middleOf(page.getByRole('button', { name: `Hole ${hole}` }))) });
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('two moles hit at the same moment both count, and the round’s POP are given once, even when the answer is lost', async ({
  enter,
  runScene,
  world,
}) => {
  await world.run('clock', '2026-05-10T12:00');
  const mia = await runScene('moles');
  // Without a route the app does not open the game at once: `fillHoles` must come first.
  const page = await enter({ ...mia, route: undefined });
  await fillHoles(page);
  await expect(tabBar(page)).toBeVisible();
  await world.run('open', mia.username, 'MoleGame');
  const { pop: before } = await world.balanceOf(mia);
  await page.clock.install();
  await press(page, 'Play');
  await expect(page.getByRole('button', { name: 'Hole 8' })).toBeVisible();
  // While the clock runs, the moles might duck before both taps arrive.
  await stopClock(page);
  await page.clock.runFor(5000);
  await hitTwo(page, 1, 5);
  await page.clock.resume();
  await expect(page.getByText('200', { exact: true })).toBeVisible();

  // The back end has a clock of its own, and refuses rounds that end too early.
  await world.run('clock', '+1h');
  // Blocks further code files: the pumpkin after the round must appear without loading one.
  await page.route('**/_expo/**', (route) => route.abort());
  await page.clock.runFor(80_000);
  await page.route('**/moleGame/end', loseAnswer, { times: 1 });
  const pumpkin = page.getByRole('button', { name: 'Keep tapping to open!' });
  const result = page.getByRole('dialog', { name: 'Game Over' });
  await expect(async () => {
    for (let tap = 0; tap < 6 && !(await result.isVisible()); tap += 1)
      await pumpkin.click({ timeout: 1000 });
    await expect(result).toBeVisible({ timeout: 100 });
  }).toPass({ timeout: 30_000 });
  await expect(result.getByText('POPPING TIME')).toBeVisible({ timeout: 20_000 });
  // 25 POP for the round, 50 for the pumpkin.
  expect((await world.balanceOf(mia)).pop - before).toBe(25 + 50);
  await press(page, 'Confirm');
  await expect(page.getByRole('button', { name: 'Watch an ad and play (5)' })).toBeVisible();
});

test('the last round of the day is used up even if the player reloads the page during it', async ({
  enter,
  runScene,
  world,
}) => {
  const mia = await runScene('tired-moles');
  const page = await enter(mia, { search: '?ads=instant' });
  await press(page, 'Watch an ad and play (1)');
  await expect(page.getByRole('button', { name: 'Hole 8' })).toBeVisible();
  await page.reload();
  await expect(tabBar(page)).toBeVisible();
  await world.run('open', mia.username, 'MoleGame');
  await press(page, 'Come back tomorrow');
  await expect(page.getByText('Today’s game has ended. See you tomorrow!')).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Close');
  await expect(tabBar(page)).toBeVisible();
});
