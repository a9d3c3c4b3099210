import { stopServers } from '../startServer.ts';
import { compareWorlds } from './compareWorlds.ts';
import { watchWaits } from './watchWaits.ts';
import { openWorld } from './World.ts';

/** `npm run bench:crowd -- contest` tries only endpoints and live messages with this in their name. */
const wanted = process.argv[2] ?? '';
/** Which of a world's eight testers each check uses: many endpoints work only once a day for a player. */
const [first, second] = [
  [0, 1, 2, 3, 4],
  [5, 6, 7],
];

// Worlds with 2,500 and 50,000 players. The eight testers of each send the requests.
const small = await openWorld(2_500, 8);
const large = await openWorld(50_000, 8);
try {
  // Whether no endpoint is much slower with many players, then whether no request keeps other players waiting.
  const isSteady = await compareWorlds(small, large, { wanted, players: first });
  const isQuick = await watchWaits(large, { wanted, players: second });
  process.exitCode = isSteady && isQuick ? 0 : 1;
} finally {
  stopServers();
  small.close();
  large.close();
}
process.exit();
