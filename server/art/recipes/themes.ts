import { mix } from '../kit/mix.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { scenery, type SceneryName } from '../kit/scenery.ts';
import { shade } from '../kit/shade.ts';
import { heartShape, PLATES, sparkle, star, twinkles, type PlateColour } from '../kit/shapes.ts';
import { toy } from '../kit/toys.ts';
import type { Recipes } from '../Recipe.ts';

const [WIDTH, HEIGHT] = [780, 1688];

interface Theme {
  scenery: SceneryName;
  /** What hangs from the roof, lies on the floor and sits on the two buttons. */
  roof: readonly string[];
  floor: readonly string[];
  buttons: readonly [string, string];
  /** Colour of the services' marks. */
  marks: string;
}

const DAY: Theme = {
  scenery: 'day',
  roof: ['1f388', '1f31f', '1f388', '1f31f', '1f388'],
  floor: ['1f9f8', '1f425', '1f337'],
  buttons: ['1f380', '1f31f'],
  marks: '#FF54AF',
};

const THEMES: Readonly<Record<string, Theme>> = {
  1: DAY,
  2: {
    scenery: 'dusk',
    roof: ['1f578-fe0f', '1f987', '1f383', '1f987', '1f578-fe0f'],
    floor: ['1f383', '1f47b', '1f36c'],
    buttons: ['1f383', '1f987'],
    marks: '#FF8A2A',
  },
  3: {
    scenery: 'night',
    roof: ['1f31f', '1f319', '1f52e', '1f31f', '1f987'],
    floor: ['1f408-200d-2b1b', '1f52e', '1f56f-fe0f'],
    buttons: ['1f319', '1f52e'],
    marks: '#8F7BFF',
  },
  4: {
    scenery: 'night',
    roof: ['1f47b', '1f31f', '1f47b', '1f31f', '1f47b'],
    floor: ['1f47b', '1f9ea', '1f438'],
    buttons: ['1f47b', '1f9ea'],
    marks: '#3ED6B5',
  },
  picker: {
    scenery: 'dusk',
    roof: ['1f987', '1f383', '1f319', '1f383', '1f987'],
    floor: ['1f383', '1f47b', '1f36c'],
    buttons: ['1f383', '1f987'],
    marks: '#FF8A2A',
  },
};

const themeOf = (id: string) => THEMES[id] ?? DAY;

const roof = ({ roof: toys }: Theme, width: number) => {
  const step = width / toys.length;
  const height = width / 2;
  return toys
    .map((code, i) => {
      const x = step * (i + 0.5);
      const y = height * (0.3 + (i % 2 ? 0.24 : 0) + (i === 2 ? 0.1 : 0));
      return `<path d="M${x} 0V${y}" stroke="#fff" stroke-width="${width * 0.005}" opacity=".7"/>${toy(code, x, y, { size: step * 0.92 })}`;
    })
    .join('');
};

const floor = ({ floor: [main, second, third] }: Theme, x: number, y: number, size: number) =>
  [
    main ? toy(main, x + size * 0.6, y + size * 0.56, { size: size * 0.78 }) : '',
    second ? toy(second, x + size * 0.24, y + size * 0.7, { size: size * 0.5 }) : '',
    third ? toy(third, x + size * 0.84, y + size * 0.84, { size: size * 0.32 }) : '',
  ].join('');

function thumbnail(id: string): Picture {
  const theme = themeOf(id);
  return still(
    540,
    758,
    scenery(theme.scenery, 540, 758),
    roof(theme, 540),
    `<circle cx="270" cy="330" r="70" fill="#fff" opacity=".9"/>${toy('1f425', 270, 334, { size: 120 })}<rect x="160" y="420" width="220" height="30" rx="15" fill="#fff" opacity=".85"/><rect x="200" y="464" width="140" height="22" rx="11" fill="#fff" opacity=".6"/>`,
    floor(theme, 270, 490, 260),
  );
}

/** Marks of the four services: a sign of what each is for, in our own hand. */
const MARKS = {
  tiktok:
    '<path d="M76 132V64L140 52V120" fill="none" stroke="#fff" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/><path d="M76 84L140 72" stroke="#fff" stroke-width="12"/><ellipse cx="62" cy="136" rx="21" ry="17" fill="#fff"/><ellipse cx="126" cy="124" rx="21" ry="17" fill="#fff"/>',
  youtube:
    '<path d="M78 62L140 100L78 138Z" fill="#fff" stroke="#fff" stroke-width="14" stroke-linejoin="round"/>',
  kakao:
    '<path d="M100 52C58 52 38 74 38 98C38 118 54 134 74 140L68 164L98 144C142 144 162 122 162 98C162 74 142 52 100 52Z" fill="#fff"/>',
  discord:
    '<path d="M48 116V100A52 52 0 0 1 152 100V116" fill="none" stroke="#fff" stroke-width="14" stroke-linecap="round"/><rect x="38" y="102" width="32" height="48" rx="14" fill="#fff"/><rect x="130" y="102" width="32" height="48" rx="14" fill="#fff"/><path d="M146 148Q140 168 108 168" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round"/>',
} as const;
type Service = keyof typeof MARKS;
const SERVICE_COLOURS: Readonly<Record<Service, readonly [string, string]>> = {
  tiktok: ['#4A4A5E', '#1C1C2A'],
  youtube: ['#FF7A7A', '#F0283C'],
  kakao: ['#FFD84D', '#E8A800'],
  discord: ['#8E97FF', '#5A5BEA'],
};

const mark = (service: string, colours?: readonly [string, string]): Picture => {
  const name: Service = service in MARKS ? (service as Service) : 'kakao';
  return still(
    200,
    200,
    `<circle cx="100" cy="100" r="94" fill="${shade('down', ...(colours ?? SERVICE_COLOURS[name]))}"/>`,
    MARKS[name],
  );
};

/** Buttons of home and header: twice as wide as high, the words come from the app. */
const BUTTONS: Readonly<Record<string, readonly [PlateColour, string]>> = {
  trade: ['pink', '1f91d'],
  draw: ['blue', '1f381'],
  ad: ['violet', '1f4fa'],
};

/** It fills the button to its edges; the app rounds the corners. */
function button(kind: string): Picture {
  const [colour] = BUTTONS[kind] ?? ['pink'];
  const [light, main, dark] = PLATES[colour];
  return still(
    560,
    280,
    `<rect width="560" height="280" fill="${dark}"/><rect width="560" height="250" rx="60" fill="${shade('down', light, main)}"/><rect width="560" height="150" fill="${shade('down', light, mix(light, main, 0.6))}"/>`,
    `<rect x="70" y="20" width="420" height="44" rx="22" fill="#fff" opacity=".42"/><g opacity=".3">${heartShape(70, 190, 74, '#FFFFFF')}${star(500, 120, 92, '#FFFFFF')}${heartShape(440, 214, 44, '#FFFFFF')}${star(140, 110, 46, '#FFFFFF')}</g>`,
  );
}

const decorator = (kind: string): Picture => {
  const [, code] = BUTTONS[kind] ?? ['pink', '1f31f'];
  const friend = kind === 'trade' ? '1f438' : kind === 'draw' ? '1f437' : '1f425';
  return still(240, 240, toy(friend, 108, 112, { size: 200 }), toy(code, 176, 176, { size: 118, turn: 8 }));
};

export const themeRecipes: Recipes = {
  'app_theme/{trade|draw|ad}_button.png': button,
  'app_theme/{trade|draw|ad}_decorator.png': decorator,
  'app_theme/draw_background.png': () =>
    still(
      WIDTH,
      HEIGHT,
      `<rect width="${WIDTH}" height="${HEIGHT}" fill="${shade('down', '#FFE3F2', '#F3E4FF', '#DDF1FF')}"/>`,
      twinkles(WIDTH, HEIGHT, 60, 1),
      ...[
        [90, 210, 120],
        [690, 330, 90],
        [60, 980, 80],
        [720, 1180, 130],
        [120, 1540, 110],
      ].map(([x = 0, y = 0, size = 0], i) =>
        i % 2 ? star(x, y, size, '#FFFFFFB0') : heartShape(x, y, size, '#FFFFFFB0'),
      ),
    ),
  'social/{tiktok|youtube|kakao|discord}.png': (service) => mark(service),
  'themes/{}_background.png': (id) => still(WIDTH, HEIGHT, scenery(themeOf(id).scenery, WIDTH, HEIGHT)),
  'themes/{}_roof.png': (id) => still(800, 400, roof(themeOf(id), 800)),
  'themes/{}_floor.png': (id) => still(480, 480, floor(themeOf(id), 0, 0, 480)),
  'themes/{}_left.png': (id) => still(120, 120, toy(themeOf(id).buttons[0], 60, 60, { size: 112 })),
  'themes/{}_right.png': (id) => still(120, 120, toy(themeOf(id).buttons[1], 60, 60, { size: 112 })),
  'themes/{}_{tiktok|youtube|kakao|discord}.png': (id, service) =>
    mark(service, ['#FFFFFF', themeOf(id).marks]),
  'themes/{}_thumbnail.png': thumbnail,
  'themes/{}_character.png': () =>
    still(
      480,
      480,
      toy('1f383', 170, 290, { size: 330 }),
      toy('1f47b', 330, 210, { size: 280, turn: 8 }),
      sparkle(90, 90, 70, '#FFE14D'),
    ),
};
