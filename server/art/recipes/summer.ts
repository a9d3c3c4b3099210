import { still, type Picture } from '../kit/Picture.ts';
import { scenery } from '../kit/scenery.ts';
import { shade } from '../kit/shade.ts';
import { sparkle } from '../kit/shapes.ts';
import { toy } from '../kit/toys.ts';
import type { Recipes } from '../Recipe.ts';

/** A tub that fills with each tap; at the fourth picture it runs over. */
function tub(step: string): Picture {
  const n = Number(step);
  const level = 470 - n * 44;
  const drops = Array.from({ length: n * 3 }, (_, i) => {
    const x = 90 + ((i * 137) % 340);
    return `<circle cx="${x}" cy="${level - 14 - ((i * 53) % 70)}" r="${10 + (i % 3) * 7}" fill="${shade('glow', '#FFFFFFF0', '#8FE0FFD0')}" stroke="#fff" stroke-width="3"/>`;
  }).join('');
  const spill = `<path d="M58 292Q30 350 46 430Q56 462 76 430Q84 360 88 300ZM454 292Q482 350 466 430Q456 462 436 430Q428 360 424 300Z" fill="#5CC8FF" opacity=".92"/>`;
  const glass = 'M62 290H450L420 468Q416 490 394 490H118Q96 490 92 468Z';
  return still(
    512,
    512,
    `<path d="${glass}" fill="#EAF8FF" opacity=".75"/>`,
    toy('1f419', 256, 300 - n * 22, { size: 270 + n * 10, turn: (n % 2 ? -1 : 1) * (n - 1) * 3 }),
    `<clipPath id="tub"><path d="${glass}"/></clipPath><path clip-path="url(#tub)" d="M40 ${level}Q110 ${level - 22} 180 ${level}T330 ${level}T480 ${level}V500H40Z" fill="${shade('down', '#7FDFFF', '#2F8DF5')}" opacity=".78"/>`,
    `<path d="${glass}" fill="none" stroke="#fff" stroke-width="12"/><path d="M104 330L120 440" stroke="#fff" stroke-width="13" stroke-linecap="round" opacity=".8"/><rect x="36" y="276" width="440" height="32" rx="16" fill="${shade('down', '#FFC3DF', '#FF5FA8')}"/>`,
    n === 4 ? spill : '',
    drops,
    n > 1 ? sparkle(440, 90, 40 + n * 10) : '',
  );
}

const WATERS = [
  ['#B5F0FF', '#4DBBFF', '#2F7BF0'],
  ['#D6FBFF', '#6FD6FF', '#3D9BFF'],
  ['#A5E4FF', '#3DA5FF', '#4A5BE8'],
] as const;

/** A rolling wave with foam on its crest. Twelve of them hide what lies behind. */
function wave(number: string): Picture {
  const n = Number(number) - 1;
  const [light, main, dark] = WATERS[n] ?? WATERS[0];
  const foam = Array.from({ length: 15 }, (_, i) => {
    const angle = Math.PI * (0.98 + i * 0.077);
    const x = 300 + 262 * Math.cos(angle);
    const y = 300 + 250 * Math.sin(angle);
    return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${34 + ((i * 7 + n * 5) % 4) * 9}" fill="#fff"/>`;
  }).join('');
  return still(
    600,
    600,
    foam,
    `<circle cx="300" cy="306" r="262" fill="${shade('down', light, main, dark)}"/><path d="M80 330Q150 170 300 176Q440 184 446 296Q448 372 380 376Q322 376 326 318" fill="none" stroke="#fff" stroke-width="26" stroke-linecap="round" opacity=".85"/><path d="M110 420Q220 520 400 470M150 480Q260 550 380 520" fill="none" stroke="#fff" stroke-width="15" stroke-linecap="round" opacity=".5"/><ellipse cx="180" cy="140" rx="50" ry="24" fill="#fff" opacity=".8" transform="rotate(-36 180 140)"/>`,
    sparkle(470, 430, 60),
  );
}

const PETALS = ['#FFC3DC', '#FF9CC6', '#FFE0EC', '#FFB3A8', '#FFD3F2', '#F5B8FF', '#FFFFFF'] as const;

function petal(number: string): Picture {
  const colour = PETALS[Number(number) - 1] ?? PETALS[0];
  const single = `<path d="M60 112Q12 76 26 34Q36 6 54 18L60 28L68 18Q86 6 96 34Q108 76 60 112Z" fill="${shade('down', '#FFFFFF', colour)}" stroke="${colour}" stroke-width="3"/><path d="M60 104Q54 70 60 44" stroke="${colour}" stroke-width="4" fill="none"/>`;
  if (Number(number) % 3) return still(120, 120, single);
  const flower = [0, 72, 144, 216, 288]
    .map((turn) => `<g transform="rotate(${turn} 60 60) translate(33,6) scale(.45)">${single}</g>`)
    .join('');
  return still(120, 120, flower, '<circle cx="60" cy="60" r="9" fill="#FFC93C"/>');
}

/** Light and strong colour of a capsule, by the letters in its name. */
const CAPSULES: Readonly<Record<string, readonly [string, string]>> = {
  B: ['#A9DCFF', '#2F8DF5'],
  G: ['#B5F2C0', '#2FB765'],
  P: ['#FFC3DF', '#FF5FA8'],
  Pu: ['#D9C3FF', '#8450F5'],
  Y: ['#FFF0A0', '#FFB21F'],
};

/** Who sits in a capsule, by the first letters of its name. */
const INSIDE: Readonly<Record<string, string>> = {
  Bu: '1f430',
  Fu: '1f43a',
  Ha: '1f439',
  Me: '1f431',
  Pa: '1f43c',
  Mis: '1f98a',
  Ne: '1f428',
  Sa: '1f981',
  Li: '1f42f',
  Ma: '1f435',
  Mil: '1f42e',
  Pu: '1f436',
  CSW: '1f41a',
  CW: '1f30a',
};

function capsule(who: string, colour: string, turn: string): Picture {
  const [light, main] = CAPSULES[colour] ?? ['#FFC3DF', '#FF5FA8'];
  return still(
    200,
    200,
    `<g transform="rotate(${turn === '1' ? -10 : 14} 100 100)"><circle cx="100" cy="100" r="94" fill="#FFFFFF" opacity=".72"/>`,
    toy(INSIDE[who] ?? '1f9f8', 100, 80, { size: 128 }),
    `<path d="M10 124A94 94 0 0 0 190 124Z" fill="${shade('down', light, main)}"/><rect x="10" y="114" width="180" height="15" rx="7" fill="#fff"/><circle cx="100" cy="100" r="94" fill="none" stroke="${main}" stroke-width="5" opacity=".7"/><ellipse cx="62" cy="42" rx="24" ry="11" fill="#fff" opacity=".95" transform="rotate(-34 62 42)"/></g>`,
  );
}

export const summerRecipes: Recipes = {
  'contest/summer2025/bg.png': () => still(780, 1688, scenery('sea', 780, 1688)),
  'contest/summer2025/zodav{1|2|3|4}.png': tub,
  'contest/summer2025/bubble{1|2|3}.png': wave,
  'velmora/backgroundEffects/flower_{1|2|3|4|5|6|7}.png': petal,
  'summerGatcha/ball/{}_{B|G|P|Pu|Y}_{1|3}.png': capsule,
  'summerGatcha/ball/{}_{tmt|sf}_{B|G|P|Pu|Y}_{1|3}.png': (who, _machine, colour, turn) =>
    capsule(who, colour, turn),
};
