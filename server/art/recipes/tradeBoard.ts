import { still, type Picture } from '../kit/Picture.ts';
import { gradient } from '../kit/gradient.ts';
import { plate, sparkle } from '../kit/shapes.ts';
import { emojiToy } from '../kit/toys.ts';
import type { Recipes } from '../Recipe.ts';

type Colours = readonly [light: string, main: string, dark: string];

/** A button, a third of the board wide: a toy, and beside it a sign such as a check mark. */
function boardButton(toyCode: string, sign: string, bright: Colours, pale: Colours) {
  const draw = (colours: Colours, ink: string, isOn: boolean) =>
    still(
      366,
      165,
      plate(8, 8, 350, 146, { colours }),
      emojiToy(toyCode, 92, 78, { size: isOn ? 116 : 100, turn: isOn ? -12 : 0, squash: isOn ? 0.1 : 0 }),
      `<path d="${sign}" transform="translate(196 20)" fill="none" stroke="${ink}" stroke-width="17" stroke-linecap="round" stroke-linejoin="round"/>`,
      isOn ? sparkle(330, 40, 34, '#FFF3B0') : '',
    );
  return { off: () => draw(pale, bright[1], false), on: () => draw(bright, '#FFFFFF', true) };
}

const agree = boardButton(
  '1f438',
  'M22 60L50 88L102 32',
  ['#9BE87A', '#58BE34', '#2F8A14'],
  ['#F6FFF0', '#E2F6D6', '#B4DDA0'],
);
const plus = boardButton(
  '1f425',
  'M60 24V96M24 60H96',
  ['#9BD8FF', '#3FA6F2', '#1B74C4'],
  ['#F3FAFF', '#DCEFFF', '#A9D0F0'],
);
const reject = boardButton(
  '1f648',
  'M30 30L90 90M90 30L30 90',
  ['#FF9DB2', '#F23F68', '#B81C43'],
  ['#FFF5F7', '#FFE0E7', '#F0B2C0'],
);

/** One player’s half of the board: streamers at the edges; the middle stays calm, for toys and names. */
function festiveHalf(top: string, bottom: string, cornerToy: string): Picture {
  const streamers = Array.from({ length: 26 }, (_, i) => {
    const x = 20 + ((i * 173) % 1070);
    const y = i % 2 ? 18 + ((i * 31) % 70) : 700 + ((i * 37) % 66);
    const colour = ['#FF8AD0', '#FFD23F', '#8FD8FF', '#A9E88C'][i % 4];
    return `<rect x="${x}" y="${y}" width="26" height="9" rx="4" fill="${colour}" transform="rotate(${(i * 47) % 180} ${x} ${y})" opacity=".8"/>`;
  }).join('');
  return still(
    1110,
    780,
    `<rect width="1110" height="780" rx="40" fill="${gradient('down', top, bottom)}"/>${streamers}`,
    `<g opacity=".5">${emojiToy(cornerToy, 1000, 640, { size: 190, turn: 10 })}${emojiToy('1f389', 110, 660, { size: 150, turn: -8 })}</g>`,
  );
}

const roundSign = (toyCode: string, colours: Colours): Picture =>
  still(120, 120, plate(5, 4, 110, 112, { colours }), emojiToy(toyCode, 60, 58, { size: 84 }));

export const tradeBoardRecipes: Recipes = {
  // Appears when both players have agreed to a trade.
  'trade/hands.png': () =>
    still(
      450,
      450,
      `<circle cx="225" cy="225" r="220" fill="${gradient('glow', '#FFFBE0', '#FFF0A8AA', '#FFF0A800')}"/>`,
      emojiToy('1f91d', 225, 225, { size: 330 }),
      sparkle(360, 90, 70),
      sparkle(90, 350, 50),
    ),
  'trade/heart.png': () => still(102, 102, emojiToy('1f496', 51, 51, { size: 98 })),
  // The trade board on the first of April.
  'wendlemoor/tradeBoard/agree.png': agree.off,
  'wendlemoor/tradeBoard/agree_active.png': agree.on,
  'wendlemoor/tradeBoard/plus.png': plus.off,
  'wendlemoor/tradeBoard/plus_active.png': plus.on,
  'wendlemoor/tradeBoard/reject.png': reject.off,
  'wendlemoor/tradeBoard/reject_active.png': reject.on,
  'wendlemoor/tradeBoard/my_board_{kr|us}.png': (edition) =>
    festiveHalf('#FFF7E0', '#FFE9F5', edition === 'kr' ? '1f430' : '1f921'),
  'wendlemoor/tradeBoard/enemy_board_{kr|us}_2.png': (edition) =>
    festiveHalf('#E8F4FF', '#F3EAFF', edition === 'kr' ? '1f42f' : '1f61c'),
  'wendlemoor/tradeBoard/emoticon_icon.png': () => roundSign('1f61c', ['#FFF0B8', '#FFCF4A', '#C98A00']),
  'wendlemoor/tradeBoard/search_icon.png': () => roundSign('1f50d', ['#D9F0FF', '#8FCBFF', '#3C7FC4']),
};
