import { ask, endpointsInOrder, nameOf } from './ask.ts';
import type { World } from './World.ts';

const MAX_EXTRA_MS = 20;

/**
 * Measures every endpoint with `wanted` in its path, on a server with few players and on one with many. Asks once for each of
 * `players`: many endpoints do their full work only once a day for a player. Returns false if any is much slower on the
 * large server.
 */
export async function compareWorlds(
  small: World,
  large: World,
  { wanted, players }: { wanted: string; players: readonly number[] },
): Promise<boolean> {
  const slower: string[] = [];
  for (const endpoint of endpointsInOrder(wanted)) {
    const times: [number, number][] = [];
    let answered = '';
    for (const player of players) {
      const inSmall = await ask(small, endpoint, { player });
      const inLarge = await ask(large, endpoint, { player });
      times.push([inSmall.took, inLarge.took]);
      answered = inLarge.status;
    }
    const [inSmall, inLarge] = [median(times.map(([time]) => time)), median(times.map(([, time]) => time))];
    const line = `${nameOf(endpoint)} ${inSmall.toFixed(1).padStart(6)} → ${inLarge.toFixed(1).padStart(6)} ms  ${answered}`;
    console.log(line);
    if (inLarge - inSmall > MAX_EXTRA_MS) slower.push(line);
  }
  console.log(
    `\n${slower.length} endpoints take more than ${MAX_EXTRA_MS} ms longer with 50,000 players\n${slower.join('\n')}\n`,
  );
  return slower.length === 0;
}

function median(numbers: number[]): number {
  return numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0;
}
