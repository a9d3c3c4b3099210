import { expect, tab, tabBar, test } from './world';

test('a player who was here before gets straight to the tabs, and each tab opens', async ({
  enter,
  scene,
}) => {
  const page = await enter(await scene('newcomer'));
  const tabs = tabBar(page).getByRole('tab');
  await expect(tabs).toHaveCount(5);
  for (const name of ['Fidgets', 'Friends', 'Chat', 'Home']) {
    await tab(page, name).click();
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
    await page.waitForTimeout(210);
  }
});

test('the start fetches no code that only other screens use', async ({ enter, scene }) => {
  const page = await enter(await scene('newcomer'));
  await expect(tabBar(page)).toBeVisible();
  const bytes = await page.evaluate(() => {
    const [start] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
    return (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter((file) => file.initiatorType === 'script' && file.startTime < start!.domContentLoadedEventEnd)
      .reduce((sum, file) => sum + file.decodedBodySize, 0);
  });
  // With a fifth to spare. What home and its doors import counts, and all of `@/ui`.
  expect(bytes).toBeGreaterThan(100_000);
  expect(bytes).toBeLessThan(1_800_000);
});

test('maintenance and refused registrations are told, and the wait ends by itself', async ({
  enter,
  world,
}) => {
  await world.run('maintenance', 'on');
  const page = await enter();
  await expect(page.getByText('Under maintanence')).toBeVisible();
  await world.run('maintenance', 'off');
  await expect(page.getByText('Under maintanence')).toBeHidden({ timeout: 15_000 });

  await world.run('refuse-clients', '401');
  const refused = await enter();
  await expect(refused.getByText('The connection with the server is unstable.')).toBeVisible();
  await world.run('refuse-clients', 'off');
});

test('a barred player reads why and until when, and can leave', async ({ enter, scene }) => {
  const barred = await scene('barred');
  const page = await enter(barred, { isHeard: false });
  await expect(page.getByText('Account Suspended')).toBeVisible();
  await expect(page.getByText(`@${barred.username}`)).toBeVisible();
  await page.getByRole('button', { name: 'Go to first stage' }).click();
  await expect(page.getByText('Account Suspended')).toBeHidden();
});
