import type { Page } from '@playwright/test';
import { setTimeout as sleep } from 'node:timers/promises';

const SLOWER = 4;
const WATCHED_MS = 1200;

/** The milliseconds that the main thread of a slowed processor works in the 1.2 s after `script` is run in the page. */
export async function measureWork(page: Page, script = '') {
  const tools = await page.context().newCDPSession(page);
  const worked = async () => {
    const { metrics } = await tools.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN);
  };
  // Time in which other programs had the processor does not count.
  await tools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const before = await worked();
  await tools.send('Runtime.evaluate', { expression: `void setTimeout(() => {${script}})` });
  await sleep(WATCHED_MS);
  const work = (await worked()) - before;
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await tools.detach();
  return work;
}
