import type { Page } from '@playwright/test';
import { setTimeout as sleep } from 'node:timers/promises';

const CPU_THROTTLING = 4;
const MEASURED_MS = 1200;

/** Runs `script` in the page and returns for how many of the next `duration` ms the main thread of a slowed processor works. */
export async function measureWork(page: Page, script = '', duration = MEASURED_MS) {
  const devTools = await page.context().newCDPSession(page);
  const workSoFar = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN);
  };
  // Time in which other programs had the processor does not count.
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_THROTTLING });
  const before = await workSoFar();
  await devTools.send('Runtime.evaluate', { expression: `void setTimeout(() => {${script}})` });
  await sleep(duration);
  const work = (await workSoFar()) - before;
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devTools.detach();
  return work;
}

/** Shows and removes 300 rows: work whose usual cost is known. */
const showRows = `
  const page = document.body.appendChild(document.createElement('div'));
  page.style.cssText = 'position: fixed; inset: 0; overflow: hidden; opacity: 0.99; pointer-events: none';
  for (let number = 0; number < 300; number += 1) {
    const row = page.appendChild(document.createElement('div'));
    row.style.cssText = 'display: flex; margin: 1px; border-radius: 5px; background: rgb(250, 240, ' + number % 256 + ')';
    row.appendChild(document.createElement('span')).textContent = 'Row ' + number;
  }
  setTimeout(() => page.remove(), 100);
`;
/** What `showRows` cost on the machine for which the limits were set, while it did nothing else. */
const ROWS_MS = 60;

/** How slow this machine is now: 2 if work takes twice as long as the limits assume. It varies by half within an hour. */
export const measureSlowness = async (page: Page) => (await measureWork(page, showRows, 500)) / ROWS_MS;
