// `npm run icons`: makes a font with only those icons that the app's code names. Run it when you use a new icon.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { allIcons, cutFont } from './cutFont.mjs';

const code = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((path) => /(?<!\.test)\.tsx?$/.test(path))
  .map((path) => readFileSync(`src/${path}`, 'utf8'))
  // Leaves out files without icons: there, words such as "home" or "time" are not names of icons.
  .filter((text) => /\bIcon|\bicon\b/.test(text))
  .join('\n');
const words = new Set([...code.matchAll(/(['"])([\w-]+)\1/g)].map((match) => match[2]));
const icons = Object.entries(allIcons).filter(([name]) => words.has(name));

writeFileSync('src/assets/icons.json', `${JSON.stringify(Object.fromEntries(icons), null, 2)}\n`);
writeFileSync('src/assets/icons.ttf', await cutFont(icons.map(([, code]) => code)));
console.log(`${icons.length} icons: ${icons.map(([name]) => name).join(', ')}`);
