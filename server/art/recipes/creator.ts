import { drawFidget } from '../kit/drawFidget.ts';
import { nested } from '../kit/nested.ts';
import { still } from '../kit/Picture.ts';
import { gradient } from '../kit/gradient.ts';
import { heartShape, rays, sparkle } from '../kit/shapes.ts';
import { emojiToy } from '../kit/toys.ts';
import type { Recipes } from '../Recipe.ts';

const SKIN = gradient('down', '#8FD0FF', '#3C8CE8');

/** A cap with a shark's fin and teeth, worn by an octopus. */
const cap = `<path d="M232 0C286 10 304 44 298 84L206 80C212 46 202 26 232 0Z" fill="${SKIN}"/>
  <path d="M120 180L135 207L150 166L165 196L180 158L195 190L210 154L225 187L240 152L255 187L270 154L285 190L300 158L315 196L330 166L345 207L360 180V120H120Z" fill="#fff"/>
  <path d="M64 204C52 96 134 46 240 46S428 96 416 204C412 226 394 226 384 208C358 170 310 158 240 158S122 170 96 208C86 226 68 226 64 204Z" fill="${SKIN}"/>
  <path d="M98 136C124 88 176 68 226 66" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round" opacity=".55"/>`;

const eyes = (isHappy: boolean) =>
  [164, 316]
    .map((x) =>
      isHappy
        ? `<path d="M${x - 18} 128Q${x} 102 ${x + 18} 128" fill="none" stroke="#12325C" stroke-width="10" stroke-linecap="round"/>`
        : `<circle cx="${x}" cy="118" r="15" fill="#12325C"/><circle cx="${x + 5}" cy="112" r="5" fill="#fff"/>`,
    )
    .join('');

const MOUTHS = {
  basic:
    '<path d="M222 296Q240 316 258 296" fill="none" stroke="#4A1D33" stroke-width="9" stroke-linecap="round"/>',
  tapped: '<path d="M208 288Q240 298 272 288Q268 340 240 340Q212 340 208 288Z" fill="#4A1D33"/>',
};

function shark(state: string) {
  const isTapped = state === 'tapped';
  const press = isTapped ? 'translate(-34 136) scale(1.14 .72)' : '';
  return still(
    480,
    480,
    `<ellipse cx="240" cy="458" rx="${isTapped ? 190 : 160}" ry="14" fill="#3B1D6E" opacity=".18"/>`,
    `<g transform="${press}">${emojiToy('1f419', 240, 272, { size: 380 })}${cap}${eyes(isTapped)}${MOUTHS[isTapped ? 'tapped' : 'basic']}</g>`,
    isTapped
      ? heartShape(70, 90, 62, '#FF4FA0') + heartShape(414, 70, 48, '#FF8AC6') + sparkle(240, 44, 54)
      : '',
  );
}

/** Thanks a player for a drawing: a panda proudly holds up a framed picture. */
async function submitted() {
  const painter = await drawFidget({ toy: '1f43c', extra: 'flower', face: 'love' });
  const frame = `<g transform="translate(30 80) rotate(7 440 360)"><rect x="330" y="270" width="220" height="200" rx="22" fill="${gradient('down', '#FFD98A', '#E79A3C')}"/><rect x="350" y="290" width="180" height="160" rx="12" fill="#FFFDF6"/>${emojiToy('1f423', 440, 372, { size: 130 })}</g>`;
  return still(
    600,
    600,
    rays(300, 300, 290, 16, '#FFD6F1'),
    nested(painter, { x: 16, y: 70, scale: 0.9 }),
    frame,
    emojiToy('1f58c-fe0f', 500, 130, { size: 120, turn: 14 }),
    sparkle(80, 110, 70, '#FFD23F'),
    sparkle(540, 250, 50, '#8FD8FF'),
    sparkle(300, 50, 40, '#FF8AC6'),
  );
}

/** A sheet that waits for the first drawing. */
async function easel() {
  const painter = await drawFidget({ toy: '1f43c', extra: 'flower', face: 'happy' });
  const wood = gradient('down', '#F3BE78', '#C9823A');
  const legs = ['M180 330L110 640', 'M420 330L490 640', 'M300 60V620']
    .map((leg) => `<path d="${leg}" stroke="${wood}" stroke-width="24" stroke-linecap="round"/>`)
    .join('');
  const sheet = `<rect x="96" y="90" width="408" height="372" rx="26" fill="${wood}"/><rect x="114" y="108" width="372" height="336" rx="14" fill="#FFFEFA"/>`;
  const dashes =
    'fill="none" stroke="#E7A9DC" stroke-width="10" stroke-linecap="round" stroke-dasharray="22 20"';
  const outline = `<path d="M300 148C384 148 428 214 420 290C414 366 366 402 300 402S186 366 180 290C172 214 216 148 300 148Z" ${dashes}/>`;
  const face = `<g fill="#E7A9DC"><circle cx="258" cy="268" r="13"/><circle cx="342" cy="268" r="13"/></g><path d="M276 306Q300 330 324 306" fill="none" stroke="#E7A9DC" stroke-width="10" stroke-linecap="round"/>`;
  return still(
    840,
    680,
    `<ellipse cx="430" cy="648" rx="370" ry="24" fill="#7A3FD0" opacity=".14"/>`,
    legs + sheet + outline + face,
    `<rect x="80" y="452" width="440" height="30" rx="15" fill="${wood}"/>`,
    emojiToy('1f3a8', 150, 570, { size: 150, turn: -8 }),
    nested(painter, { x: 440, y: 290, scale: 0.78 }),
    emojiToy('1f58c-fe0f', 500, 330, { size: 130, turn: -64 }),
    sparkle(560, 90, 64, '#FFD23F'),
    sparkle(700, 210, 46, '#8FD8FF'),
    sparkle(54, 60, 44, '#FF8AC6'),
  );
}

export const creatorRecipes: Recipes = {
  'interactive_fidget/shark_zodav_{basic|tapped}.png': shark,
  'creator/easel.png': easel,
  'creator/submitted.png': submitted,
};
