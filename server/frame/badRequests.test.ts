import { afterAll, beforeAll, expect, it } from 'vitest';
import { endpoints } from '../areas/index.ts';
import { openTestWorld, type TestWorld } from '../world/openTestWorld.ts';

let world: TestWorld;
beforeAll(async () => {
  world = await openTestWorld();
});
afterAll(() => world.close());

const JUNK: readonly unknown[] = [
  null,
  true,
  -1,
  0.5,
  1e300,
  '',
  'x'.repeat(20_000),
  "'; DROP TABLE players; --",
  '\u0000\ud800',
  '__proto__',
  [],
  [[[]]],
  [null],
  {},
  { constructor: 1 },
  [{ itemId: -1, amount: 1e9 }],
];

/** Random numbers that are the same in each run, so that a failure can be repeated. */
function dice(seed: number) {
  return (below: number) => {
    seed = (seed * 1_103_515_245 + 12_345) % 2_147_483_648;
    return Math.floor((seed / 2_147_483_648) * below);
  };
}

it('refuses a thousand invalid requests without a server error, and changes no data', async () => {
  const mia = await world.addPlayer();
  const tables = [
    'players',
    'belongings',
    'deals',
    'friends',
    'friend_requests',
    'verified',
    'penalties',
    'social_links',
  ];
  const everything = () => tables.map((table) => world.store.all(`SELECT * FROM ${table}`));
  const before = everything();
  const roll = dice(7);
  const failures: string[] = [];
  for (let round = 0; round < 1000; round += 1) {
    const endpoint = endpoints[round % endpoints.length]!;
    const keys = [...Object.keys(endpoint.shape), 'uid', 'cube'].filter(() => roll(5) > 0);
    const input = Object.fromEntries(keys.map((key) => [key, JUNK[roll(JUNK.length)]]));
    // Input that happens to fit the schema is sent without a valid token, so that it must not change anything either.
    const isSignedIn = !endpoint.request.safeParse(input).success;
    const hasQuery = endpoint.method === 'GET' || endpoint.method === 'DELETE';
    const query = keys
      .map((key) => `${key}=${encodeURIComponent(JSON.stringify(input[key])).slice(0, 3000)}`)
      .join('&');
    const reply = await world.server.inject({
      method: endpoint.method,
      url: `/api${endpoint.path}${hasQuery ? `?${query}` : ''}`,
      headers: {
        authorization: `Bearer ${isSignedIn ? mia.token : String(JSON.stringify(JUNK[roll(6)]))}`,
        'content-type': 'application/json',
      },
      ...(hasQuery ? {} : { payload: roll(20) === 0 ? '{"half' : JSON.stringify(input) }),
    });
    if (reply.statusCode >= 500)
      failures.push(`${endpoint.method} ${endpoint.path} ${JSON.stringify(input).slice(0, 200)}`);
  }
  expect(failures).toEqual([]);
  expect(everything()).toEqual(before);
});
