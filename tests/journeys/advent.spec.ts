import type { Page } from '@playwright/test';
import { press, pressInFront } from './hand';
import { expect, loseAnswer, test, type Tester } from './world';

/**
 * Closes the greeting, which covers the calendar at first. It also closes by itself after 5 seconds: on a busy machine it may
 * be gone before the press.
 */
const closeGreeting = (page: Page) =>
  page
    .getByRole('button', { name: /playlist/ })
    .click({ timeout: 5000 })
    .catch(() => undefined);

test("today's door gives its present once, even when the answer is lost", async ({
  enter,
  runScene,
  world,
}) => {
  const mia = await runScene('advent');
  // Fixes the draw: the door holds the first gift of its list.
  await world.run('luck', '0');
  const { pop: before } = await world.balanceOf(mia);
  // Without a route, the app opens on the home tab.
  const page = await enter({ ...mia, route: undefined });
  await page.getByRole('button', { name: 'Semester Calendar' }).click();
  await closeGreeting(page);

  await press(page, 'Door 8: today');
  // A notification that opens another screen closes only the door, not the whole calendar.
  await world.run('open', mia.username, 'BlockedUsers');
  await press(page, 'Back');
  await press(page, 'Door 8: today');
  await page.route('**/rewardAdventCalendarDay', loseAnswer, { times: 1 });
  await press(page, 'Tap to open your gift!');
  await expect(page.getByText("You've got 300 POP!")).toBeVisible({ timeout: 10_000 });
  await press(page, 'Confirm');
  await press(page, 'Door 8: opened');
  await expect(page.getByText('Received Gift: 300 POP')).toBeVisible();
  expect((await world.balanceOf(mia)).pop - before).toBe(300);
});

test('ads open three missed doors a day; a fourth one and the doors of later days stay closed', async ({
  enter,
  runScene,
  world,
}) => {
  const mia = await runScene('advent');
  // Fixes which gifts the doors hold.
  await world.run('luck', '0.5');
  const page = await enter(mia, { search: '?ads=instant' });
  await closeGreeting(page);

  for (const [door, gift] of [
    [4, 'Karaoke Mic'],
    [5, 'Cracklio'],
    [7, 'Toottoot'],
  ] as const) {
    await press(page, `Door ${door}: missed`);
    await press(page, /^Watch AD/);
    await expect(page.getByText(`You've got 3 ${gift}`)).toBeVisible({ timeout: 10_000 });
    await press(page, 'Confirm');
  }
  await press(page, 'Door 6: missed');
  await expect(page.getByText('Only three past gift per day')).toBeVisible();
  await pressInFront(page, 'Close');
  await press(page, 'Door 9: not yet');
  await expect(page.getByText("You can't open it yet!")).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Door 18: not yet');
  await expect(page.getByText('It can be unlocked after open all gifts')).toBeVisible();
});

test('a Korean player has to verify a phone number before opening a door', async ({
  enter,
  runScene,
  world,
}) => {
  // Opens the calendar. The scene's own player is verified already, so another one enters.
  await runScene('advent', 'KR');
  const yuna = await world.run<Tester>('player', 'yuna', 'KR');
  const page = await enter({ ...yuna, route: 'AdventCalendar' });
  await closeGreeting(page);
  await press(page, 'Door 8: today');
  await press(page, 'Verify');
  await expect(page.getByRole('textbox').first()).toBeVisible();
});
