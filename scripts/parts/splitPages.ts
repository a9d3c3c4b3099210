// The bundler puts all code that two lazily loaded screens share into a file that every start loads. This script splits the
// code anew: the start loads only what it needs, and each screen loads the rest when it opens.
// A new version of the bundler may write its files in another form. This script then fails before it changes any of them,
// and the game runs with the bundler's own files.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { groupModules, type Module } from './groupModules.ts';

interface WrittenModule extends Module {
  text: string;
  /** The bundler's file that contained the module, without the hash: the new file of a screen is named after it. */
  origin: string;
}

const [dist = 'dist'] = process.argv.slice(2);
const FOLDER = '/_expo/static/js/web/';
const PAGE = `${dist}/index.html`;
const SCRIPTS = /(<script src="[^"]+" defer><\/script>\s*)+/;
/** A module as the bundler writes it: its code, its number, and the numbers of what it imports. */
const MODULE = /^(__d\(.*),(\d+),(\[[^\]]*\]|\{"0":.*\})\);?$/s;
/** Where a module's code imports its nth dependency lazily. */
const LAZY_IMPORT = /\b(\w+)\[(\d+)\],\s*\1\.paths\b/g;

function readModule(source: string, origin: string): [number, WrittenModule] {
  const [, code, number, list] = source.match(MODULE) ?? [];
  if (!code || !list)
    throw new Error(`Unknown form of a module: ${source.slice(0, 80)} … ${source.slice(-80)}`);
  const { paths, ...dependencies } = JSON.parse(list) as Record<string, number | null>;
  const ids = Object.values(dependencies);
  const lazy = new Set([...code.matchAll(LAZY_IMPORT)].map((match) => Number(match[2])));
  if (paths && lazy.size === 0) throw new Error(`Unknown form of a lazy import in module ${number}`);
  // The bundler writes null for an optional package that is not installed.
  const isIncluded = (id: number | null) => id !== null;
  const opens = ids.filter((_id, index) => lazy.has(index)).filter(isIncluded);
  // A lazy import passes `paths[id]` to the loader in loadParts.js, which needs only the id itself.
  const links = opens.length
    ? { ...dependencies, paths: Object.fromEntries(opens.map((id) => [id, id])) }
    : ids;
  return [
    Number(number),
    {
      origin,
      size: source.length,
      needs: ids.filter((_id, index) => !lazy.has(index)).filter(isIncluded),
      opens,
      text: `${code},${number},${JSON.stringify(links)});`,
    },
  ];
}

/** Reads the bundler's files: the scripts that run first, the modules, and the numbers of those that start the app. */
function readBundle(names: string[]) {
  const scripts: string[] = [];
  const modules = new Map<number, WrittenModule>();
  const entries: number[] = [];
  for (const name of names)
    for (const part of readFileSync(`${dist}${FOLDER}${name}`, 'utf8')
      .trimEnd()
      .split(/\n(?=__[dr]\()/)) {
      const entry = part.match(/^__r\((\d+)\);?$/);
      if (entry) entries.push(Number(entry[1]));
      else if (part.startsWith('__d(')) modules.set(...readModule(part, name.replace(/-\w+\.js$/, '')));
      else scripts.push(part);
    }
  return { scripts, modules, entries };
}

function save(title: string, text: string) {
  const path = `${FOLDER}${title}-${createHash('md5').update(text).digest('hex')}.js`;
  writeFileSync(`${dist}${path}`, text);
  return path;
}

const names = readdirSync(`${dist}${FOLDER}`).sort();
const page = readFileSync(PAGE, 'utf8');
const { scripts, modules, entries } = readBundle(names);
if (entries.length === 0 || !SCRIPTS.test(page)) throw new Error('Unknown form of a start');
const { start, lazy, groups } = groupModules(modules, entries);
const textOf = (ids: Iterable<number>) => [...ids].map((id) => modules.get(id)?.text).join('\n');

const files = groups.map((group) => {
  const screen = modules.get(group.modules.find((id) => lazy.has(id)) ?? -1)?.origin;
  const title = !screen || screen === '__common' ? 'shared' : screen;
  return save(title, `document.currentScript.define=(function(){${textOf(group.modules)}\n})`);
});
const filesOf = (id: number) => groups.flatMap((group, index) => (group.users.has(id) ? [index] : []));
const table = [files, Object.fromEntries([...lazy].map((id) => [id, filesOf(id)]))];
const loader = readFileSync('scripts/parts/loadParts.js', 'utf8');
// The start file contains the names of all other files. So any change of the app's code also changes the start file's name.
const first = save(
  'start',
  [
    ...scripts,
    `((files, filesOf) => {${loader}})(...${JSON.stringify(table)});`,
    textOf(start),
    ...entries.map((id) => `__r(${id});`),
  ].join('\n'),
);
writeFileSync(PAGE, page.replace(SCRIPTS, `<script src="${first}" defer></script>\n`));
for (const name of names) rmSync(`${dist}${FOLDER}${name}`);
