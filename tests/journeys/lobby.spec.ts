import type { Page } from '@playwright/test';
import { expect, test, type Tester } from './world';

const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .filter({ visible: true })
    .first()
    .click();

/** A title is also what the room's button in the lobby begins with. */
const room = (page: Page, title: string) =>
  page.getByRole('button', { name: title }).filter({ visible: true });

test('a room has its own title in the lobby, and whoever enters sits at its table', async ({
  enter,
  world,
}) => {
  const [mia, leo] = (await world.run<Tester[]>('scene', 'traders')) as [Tester, Tester];
  const [host, guest] = [await enter(mia), await enter(leo)];
  await press(host, 'Trade');
  await press(host, 'Create room');
  await press(host, "Let's trade fidgets!");
  await host.getByRole('textbox').fill('bread only');
  await press(host, 'Change');
  await expect(host.getByRole('heading', { name: 'bread only' })).toBeVisible();
  await press(host, 'Open room');
  await expect(host.getByText('Waiting for another player...')).toBeVisible();

  await press(guest, 'Trade');
  await room(guest, 'bread only').click();
  for (const page of [host, guest]) await expect(page.getByText('Trade has started!')).toBeVisible();

  // The next room of this device offers the title again; a field that is only opened and left changes nothing.
  await host.reload();
  await press(host, 'Trade');
  await press(host, 'Create room');
  await press(host, "Let's trade fidgets!");
  await press(host, 'bread only');
  await expect(host.getByRole('heading', { name: 'bread only' })).toBeVisible();
  await press(host, 'bread only');
  await host.getByRole('textbox').blur();
  await expect(host.getByRole('heading', { name: 'bread only' })).toBeVisible();
});

test('a mystery box is traded in rooms of its own', async ({ enter, scene }) => {
  const page = await enter(await scene('traders'));
  await press(page, 'Trade');
  await page.getByRole('tab', { name: 'Mystery Box' }).click();
  await press(page, 'Create Mystery Box Room');
  await expect(page.getByText('Upload 2~10 fidgets to put in the Mystery Box')).toBeVisible();
});

test('an invitation leads to the friend, another one is turned down', async ({ enter, world }) => {
  const [mia, leo] = (await world.run<Tester[]>('scene', 'traders')) as [Tester, Tester];
  const [host, guest] = [await enter(mia), await enter(leo)];
  await expect(guest.getByRole('button', { name: 'Trade', exact: true })).toBeVisible();
  const invite = async () => {
    await press(host, 'Trade');
    await press(host, 'Create room');
    await press(host, 'Invite a friend');
    await press(host, new RegExp(`@${leo.username}`));
    await expect(host.getByText('Waiting for friend...')).toBeVisible();
  };
  await invite();
  await expect(guest.getByText('Invites')).toBeVisible();
  await press(guest, `Accept, @${mia.username}`);
  for (const page of [host, guest]) await expect(page.getByText('Trade has started!')).toBeVisible();

  await host.reload();
  await invite();
  await guest.goto(`${world.url}/`);
  await press(guest, `Reject, @${mia.username}`);
  await expect(guest.getByText('Invites')).toBeHidden();
});

test('past trades are told to their end, each with what changed hands', async ({ enter, scene }) => {
  const page = await enter(await scene('merchant'));
  await press(page, 'Trade');
  await press(page, 'Trade History');
  const trades = page.getByRole('button', { name: /@(leo|dealer)/ });
  await trades.first().click();
  await expect(page.getByText('Trade Details')).toBeVisible();
  await press(page, 'Close');
  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 20_000);
    await expect(trades).toHaveCount(60, { timeout: 100 });
  }).toPass();
});
