import type { Page } from '@playwright/test';
import { randomUUID } from 'node:crypto';
import { expect, tabBar, type Journey, type Tester, type World } from '../journeys/world';
import { open, type Opening, type Visit } from './openings';
import { installRemoteControl } from './Remote';

/** Replaces the mouse by touches: after every change, a browser looks for the element below the mouse, which takes time. */
async function emulateTouches(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setEmitTouchEventsForMouse', { enabled: true, configuration: 'mobile' });
  await page.reload();
}

/** Opens a screen for the first time. Returns `reopen`, which closes the screen and then calls a function that opens it. */
export async function visitScreen(
  name: string,
  { scene = 'collector', hasHost, isSignedOut, reach, prepare }: Opening,
  world: World,
  enter: Journey['enter'],
) {
  const testers = await world.run<Tester[]>('scene', scene);
  const host = hasHost ? testers.shift() : undefined;
  if (host) await enter(host);
  const player = testers[0] as Tester;
  const page = await enter(isSignedOut ? undefined : { ...player, route: undefined }, {
    search: '?ads=none',
  });
  await emulateTouches(page);
  await expect(isSignedOut ? page.getByRole('button').first() : tabBar(page)).toBeVisible();
  await page.evaluate(installRemoteControl);
  // Browsers play no sounds before the player has pressed something.
  await page.keyboard.press('Shift');
  // Gives the app time to load the code of all screens.
  await page.waitForTimeout(4000);
  const visit: Visit = {
    page,
    world,
    player,
    host,
    async ask(path, data, sender = player) {
      const headers = { authorization: `Bearer ${sender.token}`, 'idempotency-key': randomUUID() };
      const method = data ? 'POST' : 'GET';
      return (await page.request.fetch(`${world.url}/api${path}`, { method, headers, data })).json();
    },
  };
  if (reach) await reach(visit);
  else if (player.route?.startsWith(`${name}?`)) await world.run('open', player.username, player.route);
  else await open(page, name);
  await page.waitForTimeout(2000);
  const current = () => page.evaluate(() => remote.current()?.name);
  // This party has a stack of its own, which opens with the screen `Index`.
  const shown = name === 'FourthAnniversary' ? 'Index' : name.split('/').at(-1);
  expect(await current()).toBe(shown);
  await page.evaluate(() => remote.rememberScreen());

  async function reopen<Result>(openAgain: () => Promise<Result>) {
    await page.evaluate(() => remote.close());
    await page.waitForTimeout(1000);
    expect(await current()).not.toBe(shown);
    await prepare?.(visit);
    const result = await openAgain();
    expect(await current()).toBe(shown);
    return result;
  }
  return { page, reopen };
}
