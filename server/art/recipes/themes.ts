import { drawFidget, FIDGET_SIZE } from '../kit/drawFidget.ts';
import { mix } from '../kit/mix.ts';
import { nested } from '../kit/nested.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { lookOf, SEASON_IN_PATH } from '../kit/seasonLooks.ts';
import { gradient } from '../kit/gradient.ts';
import { cloud, PLATE_COLOURS, sparkle, twinkles, type PlateColour } from '../kit/shapes.ts';
import { emojiToy } from '../kit/toys.ts';
import type { Recipes } from '../Recipe.ts';

const [WIDTH, HEIGHT] = [780, 1688];

/** The home tab's buttons: the colour of each, and the emoji on its decorator. */
const BUTTONS: Readonly<Record<string, readonly [PlateColour, string]>> = {
  trade: ['pink', '1f91d'],
  draw: ['blue', '1f381'],
  bonus: ['violet', '1f4fa'],
};

/** The picture fills the button to its edges; the app rounds the corners. */
function button(season: string, kind: string): Picture {
  const [colour] = BUTTONS[kind] ?? ['pink'];
  const [light, main, dark] = PLATE_COLOURS[colour];
  const [often, seldom] = lookOf(season).floatingToys;
  return still(
    560,
    280,
    `<rect width="560" height="280" fill="${dark}"/><rect width="560" height="250" rx="60" fill="${gradient('down', light, main)}"/><rect width="560" height="150" fill="${gradient('down', light, mix(light, main, 0.6))}"/>`,
    '<g opacity=".55">',
    emojiToy(often, 70, 186, { size: 84, turn: -14 }),
    emojiToy(seldom, 492, 112, { size: 92, turn: 12 }),
    emojiToy(often, 432, 212, { size: 50 }),
    emojiToy(seldom, 146, 112, { size: 50, turn: 20 }),
    '</g>',
    season === 'winter'
      ? '<path d="M0 0H560V46Q530 74 500 46Q474 30 446 50Q410 88 376 48Q340 26 300 46Q262 76 226 44Q190 28 160 52Q124 86 92 48Q56 30 0 66Z" fill="#FFFFFF" opacity=".94"/>'
      : '<rect x="70" y="20" width="420" height="44" rx="22" fill="#fff" opacity=".42"/>',
  );
}

/** The small picture that stands out at the edge of a button. */
function decorator(season: string, kind: string): Picture {
  const [, code] = BUTTONS[kind] ?? ['pink', '1f31f'];
  const { tradeToy, drawToy } = lookOf(season);
  const friend = kind === 'trade' ? tradeToy : kind === 'draw' ? drawToy : '1f425';
  return still(
    240,
    240,
    emojiToy(friend, 108, 112, { size: 200 }),
    emojiToy(code, 176, 176, { size: 118, turn: 8 }),
  );
}

/** The background at the top of the home tab. */
function sky(season: string): Picture {
  const { sky: colours, floatingToys } = lookOf(season);
  const [often, seldom] = floatingToys;
  return still(
    1080,
    460,
    `<rect width="1080" height="460" fill="${gradient('right', ...colours)}"/>`,
    cloud(170, 390, 1.25, 0.6),
    cloud(930, 330, 1.7, 0.65),
    cloud(560, 150, 0.8, 0.5),
    twinkles(1080, 460, season === 'winter' ? 90 : 24),
    '<g opacity=".8">',
    emojiToy(often, 655, 330, { size: 72, turn: 12 }),
    emojiToy(seldom, 700, 120, { size: 56, turn: -10 }),
    emojiToy(often, 400, 372, { size: 46, turn: 24 }),
    emojiToy(seldom, 34, 240, { size: 48, turn: -16 }),
    '</g>',
    sparkle(470, 300, 52),
    sparkle(1010, 210, 30),
  );
}

const PLACES = [
  [215, 480, 250],
  [545, 440, 320],
  [860, 500, 250],
] as const;

/** Where the home tab ends: some fidgets outdoors, below a sky that begins as the page's own colour. */
async function meadow(season: string): Promise<Picture> {
  const { friends, plants, hills, sky: colours } = lookOf(season);
  const [far, near] = hills;
  const drawn = await Promise.all(
    friends.map(async (design, at) => {
      const [x, y, size] = PLACES[at] ?? PLACES[0];
      return nested(await drawFidget(design), {
        x: x - size / 2,
        y: y - size / 2,
        scale: size / FIDGET_SIZE,
      });
    }),
  );
  return still(
    1080,
    1170,
    `<rect width="1080" height="1170" fill="${gradient('down', '#F7F7FC', colours[2], colours[1], colours[0])}"/>`,
    cloud(190, 190, 1.3, 0.9),
    cloud(900, 130, 1.6, 0.9),
    sparkle(520, 140, 50),
    sparkle(700, 240, 34),
    season === 'winter' ? twinkles(1080, 620, 120) : '',
    `<ellipse cx="240" cy="1000" rx="860" ry="520" fill="${gradient('down', ...far)}"/>`,
    `<ellipse cx="960" cy="1080" rx="820" ry="520" fill="${gradient('down', ...near)}"/>`,
    ...drawn,
    emojiToy(plants[0], 90, 590, { size: 130, turn: -6 }),
    emojiToy(plants[1], 380, 600, { size: 84 }),
    emojiToy(plants[2], 720, 590, { size: 100 }),
    emojiToy(plants[3], 1005, 630, { size: 130, turn: 6 }),
  );
}

/** The background of the screen on which players get fidgets for POP. */
function backgroundOfDrawScreen(season: string): Picture {
  const { page, floatingToys } = lookOf(season);
  return still(
    WIDTH,
    HEIGHT,
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="${gradient('down', ...page)}"/>`,
    twinkles(WIDTH, HEIGHT, 60, 1),
    '<g opacity=".45">',
    ...[
      [90, 210, 120],
      [690, 330, 90],
      [60, 980, 80],
      [720, 1180, 130],
      [120, 1540, 110],
    ].map(([x = 0, y = 0, size = 0], i) =>
      emojiToy(floatingToys[i % 2] ?? floatingToys[0], x, y, { size, turn: i * 25 - 40 }),
    ),
    '</g>',
  );
}

export const themeRecipes: Recipes = {
  [`app_theme/${SEASON_IN_PATH}/{trade|draw|bonus}_button.png`]: button,
  [`app_theme/${SEASON_IN_PATH}/{trade|draw|bonus}_decorator.png`]: decorator,
  [`app_theme/${SEASON_IN_PATH}/draw_background.png`]: backgroundOfDrawScreen,
  [`app_theme/${SEASON_IN_PATH}/sky.png`]: sky,
  [`app_theme/${SEASON_IN_PATH}/meadow.png`]: meadow,
};
