import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { endpoints } from './index.ts';

it('answers every route that the app knows', () => {
  const answered = new Set(endpoints.map(({ method, path }) => `${method} ${path}`));
  const known = readdirSync('src/api', { recursive: true, encoding: 'utf8' })
    .filter((path) => path.endsWith('records.ts'))
    .flatMap((path) => readFileSync(`src/api/${path}`, 'utf8').match(/(?<=^ {2}')[A-Z]+ \/[^']*/gm) ?? []);
  expect(known).not.toEqual([]);
  expect(
    known.filter((route) => !answered.has(route)),
    'their endpoints need a line in the index',
  ).toEqual([]);
});
