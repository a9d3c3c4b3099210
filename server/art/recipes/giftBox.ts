import { still } from '../kit/Picture.ts';
import { gradient } from '../kit/gradient.ts';
import { rays, sparkle, star } from '../kit/shapes.ts';
import type { Recipes } from '../Recipe.ts';

const SIZE = 480;
const EDGE = 'stroke="#A8326E" stroke-width="9" stroke-linejoin="round"';
const PAPER = gradient('down', '#FFC2DF', '#FF7DB8');
const RIBBON = gradient('down', '#FFF3B0', '#FFC93C');

const shadow = `<ellipse cx="240" cy="440" rx="150" ry="18" fill="#7A3FB0" opacity=".22"/>`;

const body = `<path d="M92 226H388L372 408Q370 430 346 430H134Q110 430 108 408Z" fill="${PAPER}" ${EDGE}/>
  <path d="M206 226H274L270 430H210Z" fill="${RIBBON}" ${EDGE}/>
  <path d="M116 250Q118 330 130 392" fill="none" stroke="#fff" stroke-width="14" stroke-linecap="round" opacity=".7"/>`;

const bow = `<path d="M240 132C196 66 118 62 112 104C108 140 176 152 240 132C304 152 372 140 368 104C362 62 284 66 240 132Z" fill="${RIBBON}" ${EDGE}/>
  <ellipse cx="240" cy="130" rx="27" ry="24" fill="#FFE27A" ${EDGE}/>
  <path d="M140 98Q158 86 182 98" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round" opacity=".8"/>`;

const lid = `<rect x="70" y="150" width="340" height="82" rx="24" fill="${PAPER}" ${EDGE}/>
  <path d="M200 150H280V232H200Z" fill="${RIBBON}" ${EDGE}/>
  <path d="M98 174H170" stroke="#fff" stroke-width="13" stroke-linecap="round" opacity=".8"/>`;

/** The present after a trade: closed, and with its lid flying off. */
export const giftBoxRecipes: Recipes = {
  'gift_box/locked.png': () =>
    still(SIZE, SIZE, shadow, body, lid, bow, sparkle(400, 96, 46), sparkle(70, 330, 30)),
  'gift_box/unlocked.png': () =>
    still(
      SIZE,
      SIZE,
      rays(240, 236, 236, 14, '#FFE58A99'),
      shadow,
      `<g transform="translate(66 -22) rotate(17 240 190) scale(.82)">${lid}${bow}</g>`,
      `<ellipse cx="240" cy="228" rx="146" ry="26" fill="#7E2458"/><ellipse cx="240" cy="230" rx="124" ry="18" fill="#FFF6C8"/>`,
      body,
      star(120, 150, 30, '#FFD23F'),
      star(70, 92, 18, '#8FD8FF'),
      sparkle(176, 84, 54),
    ),
};
