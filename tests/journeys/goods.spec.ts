import type { Page } from '@playwright/test';
import { press, pressInFront } from './hand';
import { expect, loseAnswer, loseRepeatableAnswer, tabBar, test, type Tester } from './world';

const shopTab = (page: Page, name: RegExp) => page.getByRole('tab', { name }).last().click();
const expectCubes = (page: Page, cubes: number) =>
  expect(page.getByLabel(new RegExp(`^${cubes} cubes`, 'i')).last()).toBeVisible();

/** Sends a friend the shelf that is open in the shop. */
async function give(page: Page, { username }: Tester) {
  await press(page, /^Send a gift/);
  await press(page, `Send, @${username}`);
  await expect(page.getByText(`You will pay 40 cubes and send 'Cloud Bunk' to ${username}.`)).toBeVisible();
  await press(page, 'Yes');
}

/** Waits for a notice. It is shown for four seconds only: call this before the notice is sent. */
const expectNotice = (page: Page, title: string) =>
  expect(page.getByText(title)).toBeVisible({ timeout: 30_000 });

async function openShelf(page: Page) {
  await press(page, /^Shop/);
  await shopTab(page, /^Inventory/);
  await press(page, /^Cloud Bunk/);
}

test('a friend is told of a gift at once, and rejecting it returns the cubes to the sender', async ({
  enter,
  world,
}) => {
  const [mia, leo] = await world.run<[Tester, Tester]>('scene', 'traders');
  const [page, other] = [await enter(mia), await enter(leo)];
  await expect(tabBar(other)).toBeVisible({ timeout: 20_000 });
  await openShelf(page);
  await Promise.all([expectNotice(other, 'A gift for you!'), give(page, leo)]);
  await expect(page.getByText('You sent the inventory as a gift successfully.')).toBeVisible();
  await press(page, 'Confirm');
  await expectCubes(page, 980);

  await expect(other.getByText(`@${mia.username} sent inventory, 'Cloud Bunk' to you.`)).toBeVisible();
  await press(other, 'Reject');
  await Promise.all([expectNotice(page, 'Your gift came back'), press(other, 'Yes')]);
  await expect(other.getByText('You just refused the gift.')).toBeVisible();
  await pressInFront(page, 'Close');
  await press(page, 'Close');
  await expect(
    page.getByText(/didn't receive inventory,'Cloud Bunk', so 40 cubes have refunded/),
  ).toBeVisible();
  await expectCubes(page, 1020);
});

test('a gift is received once although the answer was lost, and cannot be sent a second time', async ({
  enter,
  world,
}) => {
  const [mia, leo] = await world.run<[Tester, Tester]>('scene', 'traders');
  const page = await enter(mia);
  await openShelf(page);
  await give(page, leo);
  await press(page, 'Confirm');

  const other = await enter(leo);
  await expect(other.getByRole('button', { name: 'Receive' })).toBeVisible({ timeout: 20_000 });
  await other.route('**/shop/receiveGift', loseAnswer);
  await press(other, 'Receive');
  await expect(other.getByText('The connection was lost')).toBeVisible({ timeout: 20_000 });
  await press(other, 'OK');
  await other.unroute('**/shop/receiveGift');
  await expect(other.getByText('You just received the gift!')).toBeVisible({ timeout: 20_000 });
  await give(page, leo);
  await expect(page.getByText('The user already have this item.')).toBeVisible();
  await press(page, 'Confirm');

  await pressInFront(page, 'Close');
  await press(page, 'Close');
  await expect(page.getByText(/received your inventory gift, 'Cloud Bunk'!/)).toBeVisible();
  await expectCubes(page, 980);
  await press(page, 'Confirm');
  await expect(page.getByRole('heading', { name: /^Gift/ })).toBeHidden();
});

test('stickers cost cubes only once when the answer is lost, and the Cube tab opens when a player has too few @anyBackEnd', async ({
  enter,
  runScene,
  world,
}) => {
  const mia = await runScene('empty');
  await world.run('give', mia.username, 'cube', '60');
  const page = await enter(mia);
  await press(page, /^Shop/);
  await shopTab(page, /^Sticker/);
  await press(page, /^Frog, Obviously/);
  await page.route('**/shop/buyEmoticonPack', loseRepeatableAnswer, { times: 1 });
  await press(page, /^Purchase sticker/);
  await press(page, 'Yes');
  await expect(page.getByText('You purchased the stickers successfully.')).toBeVisible();
  await press(page, 'Confirm');
  await expect(page.getByRole('button', { name: 'In possession', exact: true })).toBeDisabled();
  await expectCubes(page, 10);

  await press(page, 'Back');
  await shopTab(page, /^Profile/);
  await press(page, /^Purring Cat/);
  await press(page, /^Purchase/);
  await expect(page.getByText('You have not enough cubes.')).toBeVisible();
  await press(page, 'Confirm');
  await expect(page.getByRole('tab', { name: /^Cube/ })).toHaveAttribute('aria-selected', 'true');
});

test('a purchase that did not reach the back end is made after the app restarts, and only once', async ({
  enter,
  runScene,
  world,
}) => {
  const mia = await runScene('empty');
  await world.run('give', mia.username, 'cube', '60');
  const page = await enter(mia);
  await press(page, /^Shop/);
  await shopTab(page, /^Sticker/);
  await press(page, /^Frog, Obviously/);
  await page.route('**/shop/buyEmoticonPack', (route) => route.abort());
  await press(page, /^Purchase sticker/);
  await press(page, 'Yes');
  await expect(page.getByText('Your purchase is on its way')).toBeVisible({ timeout: 15_000 });
  await page.unroute('**/shop/buyEmoticonPack');
  await page.reload();
  await expect.poll(async () => (await world.balanceOf(mia)).cube, { timeout: 20_000 }).toBe(10);
  await page.reload();
  await press(page, /^Shop/);
  await expectCubes(page, 10);
});

test('a profile picture bought without a connection arrives when the connection is back, and can be put on', async ({
  enter,
  world,
}) => {
  const [mia] = await world.run<[Tester]>('scene', 'traders');
  const page = await enter(mia);
  await press(page, /^Shop/);
  await shopTab(page, /^Profile/);
  await press(page, /^Purring Cat/);
  await page.route('**/api/**', (route) => route.abort());
  await press(page, /^Purchase/);
  await press(page, 'Yes');
  await expect(page.getByText('Your purchase is on its way')).toBeVisible({ timeout: 20_000 });
  await press(page, 'OK');
  await page.unroute('**/api/**');
  await expect(page.getByText('You purchased the profile picture successfully.')).toBeVisible({
    timeout: 20_000,
  });
  await press(page, 'Confirm');
  await expect(page.getByRole('radio', { name: 'Purring Cat' })).toBeChecked();
  await press(page, 'Done');
  await expect(page.getByRole('button', { name: /^Shop/ })).toBeVisible();
  await expect(async () => {
    const reply = await fetch(`${world.url}/api/users/getInfo`, {
      headers: { authorization: `Bearer ${mia.token}` },
    });
    expect(await reply.json()).toMatchObject({ user: { avatarInfo: { name: 'Purring Cat' } } });
  }).toPass();
});
