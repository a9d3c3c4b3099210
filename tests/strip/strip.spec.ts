import type { Page } from '@playwright/test';
import { drag, middleOf, press, waitUntilStill } from '../journeys/hand';
import { expect, tab, test, type Tester } from '../journeys/world';
import { joinScreens } from './joinScreens';

/** Takes a screenshot once all pictures are loaded and entrance animations are over. */
async function takeScreenshot(page: Page) {
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(3000);
  return page.screenshot();
}

test('puts six screens together into the README’s picture', async ({ enter, gather, runScene, world }) => {
  const home = await enter(await runScene('collector'), { search: '?ads=none' });
  const screens = [await takeScreenshot(home)];
  await tab(home, 'Fidgets').click();
  screens.push(await takeScreenshot(home));

  await tab(home, 'Home').click();
  await world.run('draws', 'LEGENDARY', 'EPIC', 'RARE', 'COMMON', 'RARE');
  await press(home, 'Draw');
  await press(home, '5');
  await press(home, 'Draw');
  await home.getByRole('button', { name: 'Confirmed' }).waitFor();
  screens.push(await takeScreenshot(home));

  const [host, guest] = await gather(await world.run<[Tester, Tester]>('scene', 'table'));
  await expect(guest.getByRole('button', { name: '@mia' })).toBeVisible({ timeout: 15_000 });
  for (const [page, name] of [
    [host, 'Mochi Pig'],
    [host, 'Cotton Ewe'],
    [guest, 'Milk Calf'],
  ] as const)
    await drag(page, await waitUntilStill(page.getByRole('button', { name: new RegExp(`^${name}, \\d`) })), {
      y: -200,
    });
  screens.push(await takeScreenshot(host));

  const court = await enter(await runScene('tennis'), { search: '?ads=none' });
  await press(court, 'Play');
  await drag(court, await middleOf(court.getByLabel('Drag anywhere to move the racket')), { y: 30 });
  screens.push(await takeScreenshot(court));

  screens.push(await takeScreenshot(await enter(await runScene('ride'), { search: '?ads=none' })));

  await joinScreens(screens, 'tests/strip/strip.webp');
});
