import { expect, test } from '../journeys/world';
import { measureSlowness, measureWork } from './measureWork';
import { openings } from './openings';
import { visitScreen } from './visitScreen';

const MAX_WORK_MS = 150;
const ROUNDS = 7;

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? NaN;

for (const [name, opening] of Object.entries(openings))
  test(`${name} reopens with at most ${MAX_WORK_MS} ms of work`, async ({ browser, enter, world }, info) => {
    const { page, reopen } = await visitScreen(name, opening, world, enter);
    // The machine's speed is measured on an empty page: the app's page would slow that measurement down, too.
    const empty = await browser.newPage();
    const costs: number[] = [];
    const slownesses: number[] = [];
    for (let round = 0; round < ROUNDS; round += 1)
      await reopen(async () => {
        slownesses.push(await measureSlowness(empty));
        // `visitScreen` has put `remote` into the page: it opens the app's screens.
        costs.push(await measureWork(page, 'remote.openAgain()'));
      });
    // What the open screen does all the time, for example for animations. The smaller of two measurements: the first may
    // contain work that the opening has postponed.
    const idleWork = Math.min(await measureWork(page), await measureWork(page));
    // A screen that only shows an error is quick, too: the screenshot tells what was measured.
    await page.screenshot({ path: info.outputPath('screen.png') });
    const slowness = median(slownesses);
    const cost = Math.round((median(costs) - idleWork) / slowness);
    console.log(
      `\n${name.padEnd(28)} ${String(cost).padStart(4)} ms: (${costs.map(Math.round).join(' ')}) - ${Math.round(idleWork)} for the open screen itself, on a machine ${slowness.toFixed(2)} times as slow`,
    );
    expect(cost).toBeLessThanOrEqual(MAX_WORK_MS);
  });
