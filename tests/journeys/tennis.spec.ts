import type { Page } from '@playwright/test';
import { middleOf, press } from './hand';
import { changeReply, expect, loseAnswer, test } from './world';

/** Gives each ball only one rally, so that the match is over after ten seconds. */
const shorten = (page: Page) =>
  page.route(
    '**/catTennis/info',
    changeReply(({ catTennisInfo }: { catTennisInfo: { ballInfoList: object[] } }) => {
      catTennisInfo.ballInfoList = Array(5).fill({ maxRallyCount: 1, nextBallLaunchCount: 1 });
    }),
  );

test('the first match of the day is free and gives its POP once, even when the answer is lost', async ({
  enter,
  runScene,
  world,
}) => {
  const mia = await runScene('newcomer');
  const page = await enter(mia, { search: '?ads=instant' });
  await shorten(page);
  await press(page, /^Cat Tennis\. /);
  const { pop: before } = await world.balanceOf(mia);
  // Prevents a golden ball, which would give more POP.
  await world.run('luck', '0.5');
  await press(page, 'Play');

  const court = page.getByLabel('Drag anywhere to move the racket');
  const middle = await middleOf(court);
  await page.mouse.move(middle.x, middle.y);
  await page.mouse.down();
  await page.mouse.move(middle.x, middle.y + 30);
  await expect(page.getByRole('button', { name: 'Close' })).toHaveCount(0);
  await page.route('**/catTennis/endGame', loseAnswer, { times: 1 });
  // The back end gives nothing for a match that ends sooner than a real one can.
  await world.run('clock', '+1h');

  const end = page.getByRole('dialog', { name: 'Game Over' });
  await expect(end.getByText('+10')).toBeVisible({ timeout: 40_000 });
  await page.mouse.up();
  // 10 POP for the match, and one more for every 150 points.
  expect((await world.balanceOf(mia)).pop - before).toBeGreaterThanOrEqual(10);
  expect((await world.balanceOf(mia)).pop - before).toBeLessThan(14);
  await press(page, 'Confirm');
  await press(page, 'Watch an ad and play (5)');
  await expect(court).toBeVisible();
});

test('the court is closed until tomorrow when the day’s matches are used up', async ({
  enter,
  runScene,
  world,
}) => {
  const mia = await runScene('tennis');
  const start = () =>
    fetch(`${world.url}/api/catTennis/start`, {
      method: 'POST',
      headers: { authorization: `Bearer ${mia.token}` },
    });
  for (let play = 0; play < 6; play += 1) await start();
  const page = await enter(mia);
  await expect(page.getByText('Today’s match has ended. See you tomorrow!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Come back tomorrow' })).toBeDisabled();
  await press(page, 'Close');
  await expect(page.getByRole('tablist').first()).toBeVisible();
});
