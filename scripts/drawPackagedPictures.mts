/** Draws the pictures that are packaged with the app: `npx tsx scripts/drawPackagedPictures.mts`. */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { letters } from '../server/art/kit/letters.ts';
import { completeSvg } from '../server/art/kit/paint.ts';
import { moving, still, type Picture } from '../server/art/kit/Picture.ts';
import { shade } from '../server/art/kit/shade.ts';
import { cloud, sparkle, twinkles } from '../server/art/kit/shapes.ts';
import { toy } from '../server/art/kit/toys.ts';

const folder = fileURLToPath(new URL('../src/assets/images', import.meta.url));

const BEAR = '1f9f8';
const FROG = '1f438';
const PIG = '1f437';
const CHICK = '1f425';
const OCTOPUS = '1f419';
const UNICORN = '1f984';
const STRAWBERRY = '1f353';
const DOUGHNUT = '1f369';
const BALLOON = '1f388';
const STAR = '1f31f';

const coin = (letter: string) =>
  still(
    144,
    144,
    `<circle cx="72" cy="77" r="64" fill="#C86A00"/><circle cx="72" cy="70" r="64" fill="${shade('across', '#FFF1A6', '#FFC93C', '#F59A0A')}"/><circle cx="72" cy="70" r="49" fill="none" stroke="#fff" stroke-opacity=".65" stroke-width="6"/>`,
    letter
      ? letters(letter, 72, 97, { size: 76, align: 'middle', outline: '#DE7900', outlineWidth: 8 })
      : `<g fill="#fff" stroke="#DE7900" stroke-width="4">${sparkle(72, 70, 66)}</g>`,
    `<ellipse cx="46" cy="35" rx="18" ry="9" fill="#fff" opacity=".8" transform="rotate(-35 46 35)"/>`,
  );

const cube = still(
  144,
  144,
  `<g transform="translate(72,72) scale(.73)" stroke-linejoin="round" stroke-width="14"><path d="M0 -84L76 -42L0 0L-76 -42Z" fill="${shade('across', '#D6F7FF', '#74D4FF')}" stroke="#A9E6FF"/><path d="M-76 -42L0 0V86L-76 42Z" fill="${shade('down', '#4DB8FF', '#2F7BF5')}" stroke="#3E93F8"/><path d="M76 -42L0 0V86L76 42Z" fill="${shade('down', '#8F7BFF', '#5A3FE0')}" stroke="#6C55EA"/><path d="M-34 -46L0 -64L24 -51" stroke="#fff" stroke-width="10" fill="none" stroke-linecap="round" opacity=".95"/></g>`,
);

const shadow = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width * 0.1}" fill="#2F7A57" opacity=".25"/>`;

/** A meadow full of toys; the middle stays free for the title. */
function scene(sky: readonly string[]): Picture {
  return still(
    780,
    1688,
    `<rect width="780" height="1688" fill="${shade('down', ...sky)}"/>`,
    twinkles(780, 1000, 40),
    cloud(130, 260, 1.1),
    cloud(660, 190, 1),
    cloud(90, 820, 1, 0.7),
    cloud(700, 930, 1.1, 0.75),
    `<ellipse cx="160" cy="1500" rx="560" ry="230" fill="${shade('down', '#C9F7C9', '#8BE0A5')}"/><ellipse cx="660" cy="1580" rx="620" ry="260" fill="${shade('down', '#A9EFC0', '#62CE9B')}"/>`,
    toy(BALLOON, 130, 930, { size: 150, turn: -10 }),
    toy(STAR, 660, 1010, { size: 120, turn: 12 }),
    toy(DOUGHNUT, 660, 1190, { size: 120, turn: 20 }),
    toy(STRAWBERRY, 110, 1130, { size: 120, turn: -15 }),
    toy(UNICORN, 400, 1030, { size: 230 }),
    cloud(400, 1140, 0.95, 1),
    ...[
      [BEAR, 390, 1285, 300],
      [FROG, 150, 1370, 220],
      [PIG, 625, 1385, 230],
      [CHICK, 480, 1500, 180],
      [OCTOPUS, 290, 1530, 170],
    ].map(([code, x, y, size]) => {
      const [left, top, side] = [Number(x), Number(y), Number(size)];
      return shadow(left, top + side * 0.46, side * 0.9) + toy(String(code), left, top, { size: side });
    }),
  );
}

/** The title over its two mascots, a little taller than wide. */
function logo(lines: { text: string; size: number; y: number }[]): Picture {
  const word = (fill: string, outline?: string, outlineWidth?: number, lift = 0) =>
    lines
      .map(({ text, size, y }) =>
        letters(text, 280, y - lift, { size, align: 'middle', fill, outline, outlineWidth, maxWidth: 480 }),
      )
      .join('');
  return still(
    560,
    722,
    toy(BEAR, 280, 505, { size: 330 }),
    toy(FROG, 125, 570, { size: 190, turn: -6 }),
    toy(PIG, 440, 575, { size: 190, turn: 6 }),
    word('#FFFFFF', '#FFFFFF', 46),
    word('#7A2BD0', '#7A2BD0', 24),
    word(shade('down', '#FF9AD6', '#FF3D9E'), undefined, undefined, 4),
    sparkle(60, 120, 56),
    sparkle(505, 330, 44),
  );
}

/** A toy that hops: it lands flat, springs up and comes down again. */
const hopping = moving(240, 240, { frames: 16, frameTime: 45 }, (progress) => {
  const height = Math.abs(Math.sin(progress * Math.PI));
  const squash = Math.max(0, 0.26 - height * 0.9);
  return `<ellipse cx="120" cy="218" rx="${70 - height * 26}" ry="${11 - height * 4}" fill="#B9A4E8"/>${toy(BEAR, 120, 138 - height * 52, { size: 156, squash })}`;
});

const paint = async (picture: Picture) =>
  Promise.all(
    picture.frames.map(async (frame) =>
      sharp(await completeSvg(frame, picture))
        .png()
        .toBuffer(),
    ),
  );

async function savePng(name: string, picture: Picture) {
  const [painted] = await paint(picture);
  await sharp(painted)
    .png({ palette: true, quality: 92, effort: 10, dither: 0.8 })
    .toFile(path.join(folder, name));
}

mkdirSync(folder, { recursive: true });
await Promise.all([
  savePng('coin.png', coin('P')),
  savePng('coin_single.png', coin('')),
  savePng('cube.png', cube),
  savePng('start_screen_background.png', scene(['#FFC9E6', '#E3C8FF', '#C8DBFF', '#FFF0CF'])),
  savePng('start_screen_background_global.png', scene(['#8FD3FF', '#D9C6FF', '#FFD0EA', '#FFE9C9'])),
  savePng(
    'logo.png',
    logo([
      { text: '토뭉이', size: 190, y: 200 },
      { text: '온라인', size: 120, y: 335 },
    ]),
  ),
  savePng('logo_en.png', logo([{ text: 'Zumple', size: 190, y: 260 }])),
  sharp(await paint(hopping), { join: { animated: true } })
    .gif({ delay: hopping.frames.map(() => hopping.frameTime ?? 50), loop: 0, effort: 10 })
    .toFile(path.join(folder, 'loading_ririro.gif')),
]);
