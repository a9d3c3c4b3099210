import type { Page } from '@playwright/test';
import { drag, waitUntilStill } from './hand';
import { expect, type Journey, type Tester, type World } from './world';

/** The player's own fidgets in the strip below the trade table. */
export const strip = (page: Page) => page.getByRole('button', { name: /^[^,]+, \d+(, [A-Z]+)?$/ });

export const findInStrip = (page: Page, name: RegExp) =>
  waitUntilStill(strip(page).and(page.getByRole('button', { name })));

/** Drags one fidget from the strip to the table. */
export const offer = async (page: Page, name: RegExp) =>
  drag(page, await findInStrip(page, name), { y: -200 });

/**
 * Opens one trade room for two players. Returns their pages, the host's first. In the scene `box` the host offers a mystery
 * box, in `abroad` only one of the players uses the Korean edition.
 */
export async function openTradeRoom(
  world: World,
  gather: Journey['gather'],
  scene: 'table' | 'box' | 'abroad',
  ...region: string[]
) {
  const pages = await gather(await world.run<[Tester, Tester]>('scene', scene, ...region));
  for (const [page, partner] of [
    [pages[0], '@leo'],
    [pages[1], '@mia'],
  ] as const)
    await expect(page.getByRole('button', { name: partner })).toBeVisible({ timeout: 30_000 });
  return pages;
}
