import { afterEach, beforeEach, expect, it } from 'vitest';
import { startLiveServer } from './startLiveServer.ts';

let server: Awaited<ReturnType<typeof startLiveServer>>;
beforeEach(async () => {
  const all = () => true;
  server = await startLiveServer({
    rules: [{ path: 'tests/{id}', get: all, list: all, create: all, update: all, delete: all }],
  });
});
afterEach(() => server.close());

it.each([
  ['ASCII', 'a', 599_000],
  ['Korean', '토', 199_000],
])(
  'takes the longest commit in %s, and refuses a longer one without losing the connection',
  async (_, letter, most) => {
    const { documents, live } = server.openApp(1);
    await documents.set('tests/a', { text: letter.repeat(most) });
    const states: string[] = [];
    live.onState((state) => states.push(state));
    await expect(documents.set('tests/b', { text: letter.repeat(most + 1_000) })).rejects.toMatchObject({
      code: 'invalid-argument',
    });
    await documents.set('tests/b', { text: letter });
    expect(states).toEqual([]);
  },
);
