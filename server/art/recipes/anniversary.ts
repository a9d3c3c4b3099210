import { popCoin } from '../kit/coins.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { scenery } from '../kit/scenery.ts';
import { shade } from '../kit/shade.ts';
import { rays, star, twinkles } from '../kit/shapes.ts';
import { title } from '../kit/title.ts';
import { toy } from '../kit/toys.ts';
import { wordButton } from '../kit/wordButton.ts';
import type { Recipes } from '../Recipe.ts';

/** The front of the prize machine. The window in it is open: the prizes flicker behind. */
const machine = (): Picture => {
  const [width, height] = [1000, 2600];
  const open =
    'M190 880H810Q850 880 850 920V1500Q850 1540 810 1540H190Q150 1540 150 1500V920Q150 880 190 880Z';
  return still(
    width,
    height,
    `<path fill-rule="evenodd" d="M120 560H880Q960 560 960 640V2240Q960 2320 880 2320H120Q40 2320 40 2240V640Q40 560 120 560Z${open}" fill="${shade('down', '#FFB3DD', '#FF6FB5', '#B660F5')}"/>`,
    `<path d="${open}" fill="none" stroke="#fff" stroke-width="30"/><path d="${open}" fill="none" stroke="#FFD23F" stroke-width="12"/>`,
    `<rect x="90" y="590" width="820" height="50" rx="25" fill="#fff" opacity=".4"/>`,
    title('HAPPY', 500, 740, { size: 130, colours: ['#FFF3A0', '#FFB52E'], edge: '#B03A1E', rim: '#FFFFFF' }),
    title('1st Birthday', 500, 842, { size: 84, edge: '#6A22C4' }),
    `<rect x="150" y="1980" width="700" height="230" rx="50" fill="#7A2BA8"/><rect x="176" y="2006" width="648" height="160" rx="36" fill="#3B1E5E"/>`,
    toy('1f9f8', 330, 2090, { size: 190 }),
    toy('1f381', 500, 2086, { size: 170 }),
    toy('1f437', 670, 2090, { size: 180 }),
    ...Array.from(
      { length: 12 },
      (_, i) =>
        `<circle cx="${i % 2 ? 92 : 908}" cy="${720 + Math.floor(i / 2) * 230}" r="17" fill="${i % 3 ? '#FFF3A0' : '#fff'}"/>`,
    ),
    toy('1f382', 500, 470, { size: 270 }),
  );
};

const panel = (kind: 'start' | 'none'): Picture =>
  still(
    420,
    420,
    toy(kind === 'start' ? '1f39f-fe0f' : '1f622', 210, 140, { size: 210 }),
    title(kind === 'start' ? 'Press START!' : 'No tickets', 210, 310, { size: 66, maxWidth: 380 }),
    title(kind === 'start' ? 'STOP when you like' : 'Come back with one', 210, 376, {
      size: 40,
      maxWidth: 380,
      edge: '#8A2BC8',
    }),
  );

const pushButton = (words: string, colour: 'green' | 'red', isDown: boolean): Picture => {
  const picture = wordButton(words, colour, 480, 300);
  return isDown
    ? {
        ...picture,
        frames: picture.frames.map(
          (frame) => `<g transform="translate(14,34) scale(.94,.88)" opacity=".86">${frame}</g>`,
        ),
      }
    : picture;
};

const GLOWS = [
  '#FF9AD0',
  '#FFC46B',
  '#FFE66B',
  '#A6F2B4',
  '#8FE6FF',
  '#8FB0FF',
  '#C7A6FF',
  '#FFB3A8',
  '#F5B8FF',
] as const;

const windowBack = (number: string): Picture => {
  const colour = GLOWS[Number(number) - 1] ?? GLOWS[0];
  return still(
    600,
    600,
    `<rect width="600" height="600" fill="${shade('glow', '#FFFFFF', colour)}"/>`,
    rays(300, 300, 460, 14, '#FFFFFF80', Number(number) * 0.2),
    twinkles(600, 600, 20),
  );
};

const COLOURS = {
  Blue: ['#BFE8FF', '#4DA8F5', '#2566D8'],
  Pink: ['#FFD0E8', '#FF7FB8', '#D8307E'],
} as const;

/** A ticket in the shape of a pocket. Picture 0 is its lower half; 1 to 9 tear the upper half off from the left. */
function ticket(name: string, number: string): Picture {
  const [light, main, dark] = COLOURS[name === 'Blue' ? 'Blue' : 'Pink'];
  const [width, height] = [1000, 800];
  if (number === '0')
    return still(
      width,
      height,
      `<path d="M80 360H920V690Q920 730 880 730H120Q80 730 80 690Z" fill="${dark}"/><path d="M80 352H920V672Q920 712 880 712H120Q80 712 80 672Z" fill="${shade('down', main, light)}"/>`,
      `<path d="M80 362H920" stroke="#fff" stroke-width="7" stroke-dasharray="18 14" opacity=".9"/>`,
      star(250, 540, 120, '#FFFFFFB0'),
      title(name === 'Blue' ? 'A' : 'B', 500, 610, { size: 190, edge: dark }),
      star(750, 540, 120, '#FFFFFFB0'),
    );
  const torn = 80 + ((Number(number) - 1) / 9) * 840;
  const edge = Array.from({ length: 9 }, (_, i) => `L${torn + (i % 2 ? 20 : 0)} ${352 - (i + 1) * 26}`).join(
    '',
  );
  const curl =
    number === '1'
      ? ''
      : `<path d="M${torn} 352Q${torn - 40} 250 ${torn + 14} 110Q${torn + 110} 90 ${torn + 96} 190Q${torn + 80} 290 ${torn} 352Z" fill="${shade('right', '#FFFFFF', light)}" stroke="${main}" stroke-width="4"/>`;
  return still(
    width,
    height,
    `<path d="M${torn} 352${edge}L${torn} 100H880Q920 100 920 140V352Z" fill="${shade('down', light, main)}"/><path d="M${torn + 24} 140H876" stroke="#fff" stroke-width="16" stroke-linecap="round" opacity=".5"/>`,
    Number(number) < 6 ? star(800, 230, 110, '#FFFFFFB0') : '',
    Number(number) < 4 ? title('OPEN', 590, 270, { size: 110, edge: dark }) : '',
    curl,
  );
}

const ticketIcon = toy('1f39f-fe0f', 80, 80, { size: 152 });

export const anniversaryRecipes: Recipes = {
  'kuji/anniversary/230308_1stAnniv_Main.png': () =>
    still(
      1000,
      820,
      scenery('candy', 1000, 820),
      rays(500, 480, 900, 16, '#FFFFFF30'),
      toy('1f382', 500, 560, { size: 400 }),
      toy('1f437', 210, 620, { size: 260 }),
      toy('1f438', 790, 620, { size: 260 }),
      toy('1f388', 110, 330, { size: 170, turn: -10 }),
      toy('1f388', 890, 310, { size: 190, turn: 10 }),
      title('1st Anniversary', 500, 210, {
        size: 140,
        colours: ['#FF9AD8', '#FF3D9E'],
        edge: '#6A22C4',
        rim: '#FFFFFF',
        maxWidth: 860,
      }),
    ),
  'kuji/anniversary/DailyBonusButton.png': () =>
    still(
      320,
      320,
      toy('1f4c5', 160, 130, { size: 220 }),
      title('Daily Bonus', 160, 292, { size: 50, maxWidth: 290, edge: '#D8307E' }),
    ),
  'kuji/anniversary/230307_1stAnniv_Button2.png': () =>
    still(
      320,
      320,
      toy('1f3b0', 160, 130, { size: 220 }),
      title('Exchange', 160, 292, { size: 50, maxWidth: 290, edge: '#5426B8' }),
    ),
  'kuji/anniversary/GameMachine_Final.png': machine,
  'kuji/anniversary/230307_game_ui_start.png': () => panel('start'),
  'kuji/anniversary/230306_raffle_game.png': () => panel('none'),
  'firstAnniversary/exchange/machine_background.png': () =>
    still(
      780,
      1688,
      `<rect width="780" height="1688" fill="${shade('down', '#FFE3F2', '#E4D3FF', '#BFE0FF')}"/>`,
      rays(390, 760, 1500, 18, '#FFFFFF50'),
      twinkles(780, 1688, 60),
    ),
  'firstAnniversary/exchange/start_before.png': () => pushButton('START', 'green', false),
  'firstAnniversary/exchange/start_after.png': () => pushButton('START', 'green', true),
  'firstAnniversary/exchange/stop_before.png': () => pushButton('STOP', 'red', false),
  'firstAnniversary/exchange/stop_after.png': () => pushButton('STOP', 'red', true),
  'firstAnniversary/exchange/exchange_background/{1|2|3|4|5|6|7|8|9}.jpg': windowBack,
  'firstAnniversary/exchange/timer/{0|1|2|3|4|5|6|7|8|9|10}.png': (number) =>
    still(
      300,
      120,
      '<rect width="300" height="120" rx="34" fill="#3B1E5E"/><rect x="8" y="8" width="284" height="104" rx="28" fill="#24103E"/>',
      title(number, 150, 92, { size: 96, colours: ['#FFF3A0', '#FFB52E'], edge: '#8A3A00' }),
    ),
  'firstAnniversary/common/ticket_icon.png': () => still(160, 160, ticketIcon),
  'firstAnniversary/common/ticket_icon_black.png': () =>
    still(160, 160, `<g opacity=".35">${ticketIcon}</g>`),
  'firstAnniversary/common/pop_1.png': () => still(200, 200, popCoin),
  'wendlemoor/newSemester2025/kuji/{Blue|Pink}_0{0|1|2|3|4|5|6|7|8|9}.png': ticket,
};
