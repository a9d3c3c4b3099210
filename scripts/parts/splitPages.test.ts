import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it } from 'vitest';

const FOLDER = '_expo/static/js/web';
const bundle = {
  'index.html': `<body><script src="/${FOLDER}/index-1.js" defer></script>\n</body>`,
  [`${FOLDER}/index-1.js`]: `var a;\n__d((g,r,i,a,m,e,d)=>r(d[1])(d[0],d.paths),1,{"0":2,"1":3,"paths":{"2":"/${FOLDER}/Shop-2.js"}});\n__d(()=>{},3,[]);\n__r(1);`,
  [`${FOLDER}/Shop-2.js`]: '__d(()=>{},2,[]);',
};

let dist: string;
beforeEach(() => {
  dist = mkdtempSync(join(tmpdir(), 'zumple-pages-'));
  mkdirSync(join(dist, FOLDER), { recursive: true });
});
afterEach(() => rmSync(dist, { recursive: true }));

function split(files: Record<string, string>) {
  for (const [name, text] of Object.entries(files)) writeFileSync(join(dist, name), text);
  return spawnSync(process.execPath, ['--import', 'tsx', 'scripts/parts/splitPages.ts', dist]).status;
}
const filesLeft = () =>
  Object.fromEntries(
    ['index.html', ...readdirSync(join(dist, FOLDER)).map((name) => `${FOLDER}/${name}`)].map((name) => [
      name,
      readFileSync(join(dist, name), 'utf8'),
    ]),
  );

it('replaces the bundler’s scripts with a new start script and new scripts that screens load', () => {
  expect(split(bundle)).toBe(0);
  const { 'index.html': page, ...scripts } = filesLeft();
  const [shop, start, ...others] = Object.keys(scripts).sort();
  expect(others).toEqual([]);
  expect(page).toBe(`<body><script src="/${start}" defer></script>\n</body>`);
  expect(scripts[`${start}`]).toContain(`"/${shop}"`);
});

it.each([
  ['a module', '__d(()=>{},2,[]);', '__d(()=>{},2);'],
  ['a lazy import', 'd.paths)', 'd.files)'],
  ['the call that starts the app', '__r(1);', ''],
  ['the page', ' defer', ' async'],
])('fails and changes no file when the bundler writes %s in an unknown way', (_what, known, unknown) => {
  const files = Object.fromEntries(
    Object.entries(bundle).map(([name, text]) => [name, text.replace(known, unknown)]),
  );
  expect(split(files)).not.toBe(0);
  expect(filesLeft()).toEqual(files);
});
