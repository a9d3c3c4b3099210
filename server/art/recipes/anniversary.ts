import { still, type Picture } from '../kit/Picture.ts';
import { shade } from '../kit/shade.ts';
import { star } from '../kit/shapes.ts';
import { title } from '../kit/title.ts';
import type { Recipes } from '../Recipe.ts';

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

export const anniversaryRecipes: Recipes = {
  'wendlemoor/newSemester2025/kuji/{Blue|Pink}_0{0|1|2|3|4|5|6|7|8|9}.png': ticket,
};
