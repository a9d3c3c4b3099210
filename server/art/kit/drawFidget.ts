import type { FidgetDesign, FidgetFinish } from '../FidgetDesign.ts';
import { drawExtra } from './drawExtra.ts';
import { drawFace } from './drawFace.ts';
import { shade } from './shade.ts';
import { heartShape, sparkle } from './shapes.ts';
import { toy, toyShape } from './toys.ts';

/** A fidget fills a square of this side. */
export const FIDGET_SIZE = 480;

/** How hard the fidget is pressed, how far it leans, and what flies off it. */
export interface FidgetPose {
  squash: number;
  turn?: number;
  burst?: 'hearts' | 'stars' | 'drops';
}

const BODY = 400;
const MIDDLE = FIDGET_SIZE / 2;
const BODY_Y = MIDDLE + 22;

export async function drawFidget(design: FidgetDesign, pose: FidgetPose = { squash: 0 }): Promise<string> {
  const shape = await toyShape(design.toy);
  const finish = design.finish && FINISHES[design.finish];
  const hue = design.hue ? `<feColorMatrix type="hueRotate" values="${design.hue}"/>` : '';
  const recoloured = `${hue}${finish?.colours ?? ''}`;
  const body = toy(design.toy, MIDDLE, BODY_Y, {
    size: BODY,
    filter: recoloured ? 'finish' : undefined,
    opacity: finish?.opacity,
  });
  const at = (shareX: number, shareY: number) => ({
    x: MIDDLE + (shareX - 0.5) * BODY,
    y: BODY_Y + (shareY - 0.5) * BODY,
  });
  const frame = {
    head: at(shape.headX, shape.top),
    middle: at(shape.middleX, shape.middleY),
    floor: at(0.5, shape.bottom).y,
  };
  const width = (shape.right - shape.left) * BODY;
  const extra = design.extra ? drawExtra(design.extra, { ...frame, width }) : { behind: '', front: '' };

  const definitions = [
    recoloured ? `<filter id="finish" color-interpolation-filters="sRGB">${recoloured}</filter>` : '',
    finish?.cover
      ? `<mask id="body" style="mask-type:alpha">${toy(design.toy, MIDDLE, BODY_Y, { size: BODY })}</mask>`
      : '',
  ].join('');
  const cover = finish?.cover ? `<g mask="url(#body)">${finish.cover}</g>` : '';
  const face = design.face ? drawFace(design.face, design.toy, frame.middle.x, frame.middle.y, width) : '';
  const friend = design.friend ? toy(design.friend, 400, 392, { size: 150, turn: 6 }) : '';

  const wide = 1 + pose.squash * 0.55;
  const tall = 1 - pose.squash;
  const lean = pose.turn ? ` rotate(${pose.turn})` : '';
  const press = `translate(${MIDDLE},${frame.floor})${lean} scale(${wide},${tall}) translate(${-MIDDLE},${-frame.floor})`;
  return `<defs>${definitions}</defs><ellipse cx="${MIDDLE}" cy="${frame.floor - 2}" rx="${(width / 2) * wide * 0.86}" ry="15" fill="${shade('glow', '#3B1D6E55', '#3B1D6E00')}"/>
<g transform="${press}">${extra.behind}${body}${cover}${face}${extra.front}${friend}</g>${pose.burst ? burst(pose.burst) : ''}`;
}

function burst(kind: 'hearts' | 'stars' | 'drops'): string {
  const places = [
    [60, 110, 30],
    [420, 90, 36],
    [34, 250, 20],
    [448, 230, 22],
    [130, 40, 20],
    [350, 34, 24],
  ] as const;
  return places
    .map(([x, y, size], i) => {
      if (kind === 'hearts') return heartShape(x, y, size, i % 2 ? '#FF6FB5' : '#FF3E7F');
      if (kind === 'stars') return sparkle(x, y, size, i % 2 ? '#FFD23F' : '#FFF0A0');
      return `<circle cx="${x}" cy="${y}" r="${size / 2.4}" fill="${shade('glow', '#FFFFFFEE', '#7FD4FFEE')}"/>`;
    })
    .join('');
}

interface Finish {
  /** Filter steps that turn the toy's colours into the finish's. */
  colours?: string;
  opacity?: number;
  /** Drawn over the body, cut to its outline. */
  cover?: string;
}

/** Gives dark parts the first colour, light parts the last. */
function ramp(...colours: string[]): string {
  const channel = (from: number) =>
    colours.map((colour) => (parseInt(colour.slice(from, from + 2), 16) / 255).toFixed(3));
  return `<feColorMatrix type="matrix" values=".3 .59 .11 0 0 .3 .59 .11 0 0 .3 .59 .11 0 0 0 0 0 1 0"/><feComponentTransfer><feFuncR type="table" tableValues="${channel(1).join(' ')}"/><feFuncG type="table" tableValues="${channel(3).join(' ')}"/><feFuncB type="table" tableValues="${channel(5).join(' ')}"/></feComponentTransfer>`;
}

const gloss = `<ellipse cx="165" cy="170" rx="62" ry="34" fill="${shade('glow', '#FFFFFFE6', '#FFFFFF00')}" transform="rotate(-32 165 170)"/><ellipse cx="330" cy="392" rx="90" ry="30" fill="${shade('glow', '#FFFFFF80', '#FFFFFF00')}"/>`;

const scattered = (count: number, draw: (x: number, y: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) =>
    draw(Math.round(50 + ((i * 0.7549 + 0.3) % 1) * 380), Math.round(80 + ((i * 0.5698 + 0.1) % 1) * 370), i),
  ).join('');

const tinted = (colours: string) =>
  `<rect width="480" height="480" fill="${colours}" style="mix-blend-mode:soft-light"/>`;

const FINISHES: Record<FidgetFinish, Finish> = {
  jelly: {
    colours: '<feColorMatrix type="saturate" values="1.7"/>',
    opacity: 0.78,
    cover: `${scattered(14, (x, y, i) => `<circle cx="${x}" cy="${y}" r="${5 + (i % 4) * 4}" fill="#fff" opacity=".3"/>`)}${gloss}`,
  },
  sparkle: {
    cover: scattered(22, (x, y, i) => sparkle(x, y, 14 + (i % 4) * 9, i % 3 ? '#FFFFFF' : '#FFF3A6')) + gloss,
  },
  gold: { colours: ramp('#5A2A00', '#B86A00', '#FFC22E', '#FFE98A', '#FFFBE0'), cover: gloss },
  silver: { colours: ramp('#1E2233', '#59637C', '#98A5BF', '#D9E2F0', '#FFFFFF'), cover: gloss },
  galaxy: {
    colours: ramp('#120A3A', '#3B1E8F', '#7B3FE0', '#E07BFF', '#FFE3FF'),
    cover: scattered(26, (x, y, i) => sparkle(x, y, 8 + (i % 4) * 7, i % 4 ? '#FFFFFF' : '#8FF0FF')),
  },
  rainbow: {
    colours: ramp('#2A1B40', '#57506E', '#A9A6BC', '#F2F2FA', '#FFFFFF'),
    cover: `<rect width="480" height="480" fill="${shade('across', '#FF5A8A', '#FF9A3C', '#FFE14D', '#4DE08A', '#3DB8FF', '#A56BFF', '#FF6BD0')}" style="mix-blend-mode:multiply"/>${gloss}`,
  },
  pastel: {
    colours:
      '<feComponentTransfer><feFuncR type="linear" slope=".5" intercept=".5"/><feFuncG type="linear" slope=".5" intercept=".48"/><feFuncB type="linear" slope=".5" intercept=".52"/></feComponentTransfer>',
    cover: gloss,
  },
  ghost: {
    colours: ramp('#2C3160', '#7C86CC', '#C3CBF5', '#F3F5FF', '#FFFFFF'),
    opacity: 0.74,
    cover: gloss,
  },
  ice: {
    colours: ramp('#123B7A', '#3C93E8', '#8FDCFF', '#DDF7FF', '#FFFFFF'),
    cover: `${scattered(9, (x, y, i) => `<path d="M${x} ${y}l${20 + i * 3} -26l8 40z" fill="#fff" opacity=".35"/>`)}${gloss}`,
  },
  choco: { colours: ramp('#2A1208', '#6B361C', '#A9663C', '#DDA274', '#FFE6CB'), cover: gloss },
  mint: { colours: ramp('#08403C', '#1E9A84', '#58D6B6', '#B4F7E2', '#FFFFFF'), cover: gloss },
  rose: { colours: ramp('#4A0A28', '#C22A68', '#FF6FA6', '#FFB5D2', '#FFF2F7'), cover: gloss },
  lava: { colours: ramp('#1A0508', '#7A0F12', '#FF4A1C', '#FFB02E', '#FFF6B0'), cover: gloss },
  dots: {
    cover: scattered(
      26,
      (x, y, i) => `<circle cx="${x}" cy="${y}" r="${15 + (i % 3) * 5}" fill="#fff" opacity=".62"/>`,
    ),
  },
  stripes: {
    cover: Array.from(
      { length: 9 },
      (_, i) =>
        `<path d="M${i * 78 - 160} 490L${i * 78 + 60} -10" stroke="#fff" stroke-width="28" opacity=".42"/>`,
    ).join(''),
  },
  hearts: {
    cover:
      scattered(20, (x, y, i) => heartShape(x, y, 34 + (i % 3) * 10, i % 2 ? '#FFFFFFB0' : '#FF4D9EB0')) +
      tinted('#FFC0E0'),
  },
};
