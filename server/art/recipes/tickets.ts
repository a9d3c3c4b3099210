import { COIN_IDS } from '../../../src/api/items/records.ts';
import { DULL_KEY, MAGIC_KEY } from '../../content/parties/magicKeys.ts';
import {
  birthdayTicket,
  bluePhotocard,
  expiredRideTicket,
  pinkPhotocard,
  rideTicket,
} from '../../content/fidgets/tickets.ts';
import { letters } from '../kit/letters.ts';
import { gradient } from '../kit/gradient.ts';
import { sparkle, star } from '../kit/shapes.ts';
import { emojiToy } from '../kit/toys.ts';
import { photocard } from './photocards.ts';

type CoinLook = { colours: readonly [string, string, string]; broken?: boolean };

/** A coin with a wave on it. */
function waveCoin({ colours: [light, main, dark], broken }: CoinLook): string {
  const crack = `<path d="M262 78L232 150L268 190L226 262L250 300" fill="none" stroke="${dark}" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>`;
  return `<circle cx="240" cy="252" r="176" fill="${dark}"/><circle cx="240" cy="236" r="176" fill="${gradient('across', light, main, dark)}"/><circle cx="240" cy="236" r="140" fill="${gradient('down', light, main)}" stroke="#fff" stroke-opacity=".7" stroke-width="9"/>
<path d="M122 268Q150 160 240 164Q318 170 318 226Q318 262 284 262Q258 262 260 240Q236 256 262 286Q300 316 356 276Q330 370 236 370Q150 366 122 268Z" fill="#fff"/><path d="M150 300Q200 344 262 328" fill="none" stroke="${main}" stroke-width="12" stroke-linecap="round"/><ellipse cx="150" cy="130" rx="46" ry="22" fill="#fff" opacity=".75" transform="rotate(-38 150 130)"/>${broken ? crack : ''}`;
}

const PAPER =
  'M60 152H420Q436 152 436 168V206A34 34 0 0 0 436 274V318Q436 334 420 334H60Q44 334 44 318V274A34 34 0 0 0 44 206V168Q44 152 60 152Z';

/** A ticket with a stub; the mark stands on its larger part. */
const paperTicket = ([light, main, dark]: readonly [string, string, string], mark: string) =>
  `<g transform="rotate(-12 240 240)"><path d="${PAPER}" transform="translate(0,12)" fill="${dark}"/><path d="${PAPER}" fill="${gradient('right', light, main, dark)}"/><path d="M330 166V320" stroke="#fff" stroke-width="8" stroke-dasharray="14 14" opacity=".9"/>${mark}${star(386, 240, 50, '#FFFFFF')}</g>`;

function drawRideTicket(expired: boolean): string {
  const mark = (ink: string) =>
    `${star(184, 240, 150, '#FFFFFF')}${letters('4', 184, 270, { size: 84, align: 'middle', fill: ink })}`;
  if (expired) return paperTicket(['#E8EAF0', '#B9BFCE', '#8B92A6'], mark('#767D92'));
  const lights = sparkle(80, 120, 60, '#FFD23F') + sparkle(410, 380, 50, '#FFD23F');
  return paperTicket(['#FFE9A8', '#FF8FC7', '#8450F5'], mark('#6A3BD1')) + lights;
}

const birthdayTicketArt =
  paperTicket(['#FFC4E6', '#FF6FBF', '#E0348F'], emojiToy('1f382', 186, 232, { size: 236 })) +
  sparkle(404, 110, 64, '#FFD23F');

function jewel(hue: number): string {
  return `<defs><filter id="jewel" color-interpolation-filters="sRGB"><feColorMatrix type="hueRotate" values="${hue}"/></filter></defs>${emojiToy('1f48e', 240, 250, { size: 400, filter: 'jewel' })}${sparkle(104, 110, 70)}${sparkle(390, 120, 46)}`;
}

const grey =
  '<defs><filter id="dull" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values=".12"/></filter></defs>';

const WAVE: CoinLook = { colours: ['#BFF3FF', '#3DB8FF', '#1A6FD6'] };
const GOLDEN: CoinLook = { colours: ['#FFF6BE', '#FFC531', '#D97F00'] };
const BROKEN: CoinLook = { colours: ['#E3E7EC', '#A7B3C2', '#6C788C'], broken: true };

const TICKETS: Readonly<Record<number, string>> = {
  [birthdayTicket]: birthdayTicketArt,
  [MAGIC_KEY]:
    emojiToy('1f511', 240, 244, { size: 400 }) +
    sparkle(370, 110, 90, '#FF9AE0') +
    sparkle(90, 330, 60, '#B08CFF'),
  [DULL_KEY]: grey + emojiToy('1f511', 240, 244, { size: 400, filter: 'dull' }),
  [pinkPhotocard]: photocard('Pink', 'face'),
  [bluePhotocard]: photocard('Blue', 'face'),
  // The three jewels that a draw in the aquarium costs.
  6501: jewel(150),
  6502: jewel(-70),
  6503: jewel(20),
  [COIN_IDS.NORMAL.KR]: waveCoin(WAVE),
  [COIN_IDS.CRASHED.KR]: waveCoin(BROKEN),
  [COIN_IDS.GOLDEN.KR]: waveCoin(GOLDEN),
  [COIN_IDS.NORMAL.others]: waveCoin(WAVE),
  [COIN_IDS.CRASHED.others]: waveCoin(BROKEN),
  [COIN_IDS.GOLDEN.others]: waveCoin(GOLDEN),
  [rideTicket]: drawRideTicket(false),
  [expiredRideTicket]: drawRideTicket(true),
};

/**
 * Draws something that events hand out, such as a ticket or a coin. Like a fidget, it also has a picture in which it is
 * pressed flat: `squash` is the share of its height that it loses.
 */
export function drawTicket(id: number, squash = 0): string | undefined {
  const drawing = TICKETS[id];
  return drawing && squash
    ? `<g transform="translate(${-240 * squash * 0.5},${440 * squash}) scale(${1 + squash * 0.5},${1 - squash})">${drawing}</g>`
    : drawing;
}
