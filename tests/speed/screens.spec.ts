import { expect, test } from '../journeys/world';
import { measureWork } from './measureWork';
import { openings } from './openings';
import { visitScreen } from './visitScreen';

const MOST_MS = 150;
const ROUNDS = 5;

const median = (values: number[]) => Math.round([...values].sort((a, b) => a - b)[values.length >> 1] ?? NaN);

for (const [name, opening] of Object.entries(openings))
  test(`${name} opens again`, async ({ enter, world }, info) => {
    const { page, again } = await visitScreen(name, opening, world, enter);
    const costs: number[] = [];
    for (let round = 0; round < ROUNDS; round += 1)
      costs.push(await again(() => measureWork(page, 'remote.openAgain()')));
    // Scenes that move are never idle. The calmer of two: what an opening has put off must not pass for standing.
    const standing = Math.round(Math.min(await measureWork(page), await measureWork(page)));
    // A refusal is quick, too: the picture tells what was measured.
    await page.screenshot({ path: info.outputPath('screen.png') });
    const cost = median(costs) - standing;
    console.log(
      `\n${name.padEnd(28)} ${String(cost).padStart(4)} ms, besides ${standing} for standing (${costs.map(Math.round).join(' ')})`,
    );
    expect(cost).toBeLessThanOrEqual(MOST_MS);
  });
