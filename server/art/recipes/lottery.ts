import { eventTitle } from '../../content/home/banners.ts';
import { lotteryConsolation, lotteryPrizes } from '../../content/fidgets/lottery.ts';
import { moneyOf, prizeTitle, type Prize } from '../../content/Prize.ts';
import type { Season } from '../../content/season.ts';
import { letters } from '../kit/letters.ts';
import { badge, panel, ribbon } from '../kit/panels.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { scenery } from '../kit/scenery.ts';
import { lookOf, SEASON_IN_PATH } from '../kit/seasonLooks.ts';
import { gradient } from '../kit/gradient.ts';
import { plate, PLATE_COLOURS, rays, sparkle, star, twinkles, type PlateColour } from '../kit/shapes.ts';
import { title } from '../kit/title.ts';
import { emojiToy } from '../kit/toys.ts';
import { SIGNS, signButton } from '../kit/wordButton.ts';
import type { Recipes } from '../Recipe.ts';
import { drawPrize } from './drawPrize.ts';

const prizes = [...lotteryPrizes, lotteryConsolation];
const LAST = prizes.length - 1;
const INK = '#6A3BD1';
const isKorean = (language: string) => language === 'ko';

/** The time is 0, because it does not change a prize's name. */
const nameOf = (prize: Prize, language: string) => prizeTitle(prize, isKorean(language) ? 'KR' : 'US', 0);

const GRADES: readonly [string, PlateColour][] = [
  ['1st', 'yellow'],
  ['2nd', 'pink'],
  ['3rd', 'violet'],
  ['4th', 'blue'],
  ['5th', 'green'],
  ['Bonus', 'orange'],
];

function drawGrade(place: number, language: string, x: number, y: number, size: number): string {
  const [word, colour] = GRADES[place] ?? ['', 'grey'];
  const text = isKorean(language) ? (place < LAST ? `${place + 1}등` : '덤') : word;
  return badge(text, x, y, { size, colour });
}

const prizeAt = (place: string) => prizes[Number(place)] ?? lotteryConsolation;

/** What is under one of a scratch ticket's two covers: the prize, and how much of it. */
async function half(place: string): Promise<Picture> {
  const prize = prizeAt(place);
  const amount = moneyOf(prize);
  return still(
    400,
    400,
    await drawPrize(prize, 200, amount ? 168 : 200, amount ? 290 : 372),
    amount ? title(String(amount), 200, 374, { size: 120, edge: INK, rim: '#FFFFFF', maxWidth: 340 }) : '',
  );
}

async function prizeName(place: string, language: string): Promise<Picture> {
  const prize = prizeAt(place);
  return still(
    560,
    560,
    rays(280, 226, 250, 12, '#FFF1B8'),
    await drawPrize(prize, 280, 222, 390),
    title(nameOf(prize, language), 280, 528, { size: 92, edge: INK, rim: '#FFFFFF', maxWidth: 500 }),
  );
}

/** Paper with a bite out of each side. */
const paper = (width: number, height: number, bite: number, round = 44) => {
  const middle = height / 2;
  return `M${round} 0H${width - round}Q${width} 0 ${width} ${round}V${middle - bite}A${bite} ${bite} 0 0 0 ${width} ${middle + bite}V${height - round}Q${width} ${height} ${width - round} ${height}H${round}Q0 ${height} 0 ${height - round}V${middle + bite}A${bite} ${bite} 0 0 0 0 ${middle - bite}V${round}Q0 0 ${round} 0Z`;
};

const stripes = (width: number, height: number) =>
  Array.from(
    { length: Math.ceil((width + height) / 90) },
    (_, i) => `<path d="M${i * 90} -10L${i * 90 - height} ${height}h44L${i * 90 + 44} -10Z"/>`,
  ).join('');

/** Left edge and top of the two covers, then their width and height: the app puts them there, too. */
const PADS = [
  [110, 198],
  [592, 198],
] as const;
const PAD = [432, 386] as const;

function scratchTicket(season: string): Picture {
  const [width, height] = [1140, 780];
  const { colour, plants, drawToy } = lookOf(season);
  const [light, main, dark] = PLATE_COLOURS[colour];
  const sheet = paper(width - 20, height - 34, 46);
  const windows = PADS.map(
    ([x, y]) =>
      `<rect x="${x - 16}" y="${y - 16}" width="${PAD[0] + 32}" height="${PAD[1] + 32}" rx="52" fill="${dark}" opacity=".3"/><rect x="${x - 10}" y="${y - 10}" width="${PAD[0] + 20}" height="${PAD[1] + 20}" rx="48" fill="${gradient('down', '#FFFFFF', '#FFF6DC')}" stroke="#fff" stroke-width="8"/>`,
  );
  return still(
    width,
    height,
    `<g transform="translate(10,24)"><path d="${sheet}" fill="${dark}"/></g><g transform="translate(10,8)"><path d="${sheet}" fill="${gradient('down', light, main)}"/><clipPath id="sheet"><path d="${sheet}"/></clipPath><g clip-path="url(#sheet)" fill="#fff" opacity=".09">${stripes(1200, 760)}</g></g>`,
    emojiToy(plants[0], 250, 104, { size: 160, turn: -8 }),
    emojiToy(drawToy, 570, 100, { size: 172 }),
    emojiToy(plants[1], 890, 104, { size: 160, turn: 10 }),
    star(410, 100, 76, '#FFE14D', '#FFB21F') + star(730, 100, 76, '#FFE14D', '#FFB21F'),
    ...windows,
    `<g fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-dasharray="2 22" opacity=".85"><path d="M80 654H1060"/></g>`,
    [150, 290, 430, 570, 710, 850, 990]
      .map((x, i) => (i % 2 ? sparkle(x, 698, 44) : star(x, 698, 46, '#FFE14D', '#FFB21F')))
      .join(''),
  );
}

/** Silver foil that asks to be rubbed off. */
const cover = (): Picture =>
  still(
    432,
    386,
    `<rect width="432" height="386" rx="44" fill="${gradient('across', '#F3F5FF', '#C3C9E4', '#E4E8FA', '#A9B0D2')}"/><clipPath id="foil"><rect width="432" height="386" rx="44"/></clipPath><g clip-path="url(#foil)"><g fill="#fff" opacity=".3">${stripes(460, 400)}</g>${twinkles(432, 386, 60, 0.9)}</g>`,
    star(216, 186, 230, '#FFFFFF', '#DDE2F6'),
    letters('?', 216, 240, { size: 150, align: 'middle', fill: '#8F97C2' }),
    sparkle(70, 76, 50) + sparkle(366, 316, 56) + sparkle(360, 66, 34) + sparkle(74, 320, 34),
  );

/** A ticket in the player's list: the app writes on its pale middle, and puts a button at its right end. */
function slot(season: string): Picture {
  const { colour, plants, tradeToy } = lookOf(season);
  const [light, main, dark] = PLATE_COLOURS[colour];
  const sheet = paper(1120, 362, 34);
  return still(
    1140,
    396,
    `<g transform="translate(10,24)"><path d="${sheet}" fill="${dark}"/></g><g transform="translate(10,8)"><path d="${sheet}" fill="${gradient('down', light, main)}"/><clipPath id="slot"><path d="${sheet}"/></clipPath><g clip-path="url(#slot)" fill="#fff" opacity=".1">${stripes(1180, 380)}</g></g>`,
    `<rect x="372" y="56" width="344" height="264" rx="46" fill="${gradient('down', '#FFFFFF', '#FFF4DF')}"/>`,
    `<path d="M344 36V340" stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-dasharray="2 24" opacity=".9"/>`,
    emojiToy(plants[0], 240, 130, { size: 160, turn: 8 }),
    emojiToy(tradeToy, 178, 212, { size: 220, turn: -6 }),
    sparkle(84, 92, 56),
  );
}

/** The round button on a ticket in the player's list, without its text. */
const drawButton = (): Picture =>
  still(
    312,
    312,
    `<circle cx="156" cy="168" r="138" fill="#C31874"/><circle cx="156" cy="150" r="138" fill="${gradient('down', '#FF9AD6', '#FF3E9D')}"/><circle cx="156" cy="150" r="116" fill="none" stroke="#fff" stroke-width="6" stroke-dasharray="2 18" stroke-linecap="round" opacity=".8"/><ellipse cx="156" cy="66" rx="78" ry="26" fill="#fff" opacity=".36"/>`,
  );

const heading = (season: string, language: string): Picture =>
  still(
    780,
    260,
    star(52, 132, 84, '#FFE14D', '#FFB21F') + star(728, 132, 84, '#FFE14D', '#FFB21F'),
    title(
      eventTitle('summerContest2025Lottery', season as Season)[isKorean(language) ? 'ko' : 'en'],
      390,
      176,
      {
        size: 150,
        colours: ['#FFFFFF', '#FFF0A0'],
        edge: PLATE_COLOURS[lookOf(season).colour][2],
        rim: '#FFFFFF',
        maxWidth: 610,
      },
    ),
  );

const ROW = 240;

/** The list of all prizes and their chances. */
async function prizeList(season: string, language: string): Promise<Picture> {
  const [width, height] = [1170, 1989];
  const all = prizes.reduce((sum, { weight }) => sum + weight, 0);
  const rows = await Promise.all(
    prizes.map(async (prize, place) => {
      const y = 336 + place * ROW;
      const share = `${Math.round((prize.weight / all) * 1000) / 10}%`;
      return `${plate(90, y, 990, ROW - 26, { colours: place === LAST ? PLATE_COLOURS.white : ['#FFFFFF', '#FFF6E0', '#F5D9A8'], radius: 56 })}${drawGrade(place, language, 204, y + 110, 176)}${await drawPrize(prize, 396, y + 110, 176)}${letters(nameOf(prize, language), 508, y + 134, { size: 70, fill: '#5B2CB8', maxWidth: 330 })}${letters(share, 1040, y + 130, { size: 58, fill: '#C2447F', align: 'right', maxWidth: 180 })}`;
    }),
  );
  const words = isKorean(language)
    ? ['무엇이 들어 있을까?', '두 그림이 같으면 당첨!', `달라도 ${moneyOf(lotteryConsolation)} POP을 드려요.`]
    : [
        "What's inside?",
        'Two of a kind win!',
        `If they differ, you still get ${moneyOf(lotteryConsolation)} POP.`,
      ];
  return still(
    width,
    height,
    panel(30, 90, width - 60, height - 130, { colour: lookOf(season).colour, radius: 90 }),
    ribbon(words[0] ?? '', width / 2, 130, { width: 880, height: 150, colour: 'pink' }),
    letters(words[1] ?? '', width / 2, 296, { size: 66, align: 'middle', fill: '#C2447F' }),
    ...rows,
    letters(words[2] ?? '', width / 2, 1842, { size: 52, align: 'middle', fill: '#8A5BC8' }),
  );
}

/** The card of the result: the app writes the verdict on its ribbon, and shows the prize below. */
function verdict(colour: PlateColour, ...layers: string[]): Picture {
  const [light, main, dark] = PLATE_COLOURS[colour];
  return still(
    936,
    1229,
    panel(40, 90, 856, 1110, { colour, radius: 96 }),
    ...layers,
    `<path d="M40 96H150V236H10L48 166Z" fill="${dark}"/><path d="M896 96H786V236H926L888 166Z" fill="${dark}"/><rect x="92" y="56" width="752" height="150" rx="26" fill="${gradient('down', light, main)}"/><rect x="112" y="68" width="712" height="24" rx="12" fill="#fff" opacity=".36"/>`,
  );
}

/** The background of the line of text that names the winners. */
const strip = (...colours: string[]): Picture =>
  still(
    1170,
    135,
    `<rect width="1170" height="135" fill="${gradient('right', ...colours)}"/><rect width="1170" height="10" fill="#fff" opacity=".5"/><rect y="125" width="1170" height="10" fill="#fff" opacity=".3"/>`,
    twinkles(1170, 135, 50),
  );

/** The background of the lottery's screen. */
function outside(season: string): Picture {
  const { sceneryName, floatingToys, plants } = lookOf(season);
  return still(
    780,
    2026,
    scenery(sceneryName, 780, 2026),
    emojiToy(floatingToys[0], 90, 560, { size: 96, turn: -14 }),
    emojiToy(floatingToys[1], 700, 700, { size: 80, turn: 18 }),
    emojiToy(floatingToys[0], 660, 1240, { size: 70, turn: 8 }),
    emojiToy(plants[0], 640, 1690, { size: 270 }),
    emojiToy(plants[1], 150, 1780, { size: 150, turn: -8 }),
    emojiToy(plants[2], 420, 1840, { size: 120 }),
  );
}

export const lotteryRecipes: Recipes = {
  'lottery/{}_half_{ko|en}.png': half,
  'lottery/{}_name_{ko|en}.png': prizeName,
  'lottery/{}_grade_{ko|en}.png': (place, language) =>
    still(240, 240, drawGrade(Number(place), language, 120, 120, 232)),
  [`contest/summer2025/lotto_bg_${SEASON_IN_PATH}.png`]: outside,
  'contest/summer2025/exit_2.png': () => signButton(SIGNS.close, 'pink'),
  [`contest/summer2025/title_lotto_${SEASON_IN_PATH}_{ko|en}.png`]: heading,
  [`contest/summer2025/draw_info_${SEASON_IN_PATH}_{ko|en}.png`]: prizeList,
  [`contest/summer2025/slot_${SEASON_IN_PATH}.png`]: slot,
  'contest/summer2025/button.png': drawButton,
  [`contest/summer2025/lotto_${SEASON_IN_PATH}.png`]: scratchTicket,
  'contest/summer2025/scratch.png': cover,
  'contest/summer2025/congrats.png': () => verdict('pink', rays(468, 660, 380, 14, '#FFE9F5')),
  'contest/summer2025/unfortunately.png': () => verdict('blue'),
  'contest/summer2025/banner2.png': () => strip('#FF5FAE', '#A65BF5', '#5A7BFF'),
  'wendlemoor/thirdAnniversaryUS/home/banner2.png': () => strip('#FFF3C9', '#FFE3F4', '#DDEBFF'),
};
