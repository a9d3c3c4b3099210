import { rarities } from '../../content/fidgets/rarities.ts';
import { letters } from '../kit/letters.ts';
import { mix } from '../kit/mix.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { gradient } from '../kit/gradient.ts';
import { sparkle, twinkles } from '../kit/shapes.ts';
import type { Recipes } from '../Recipe.ts';

const rarityOf = (id: string) =>
  Object.values(rarities).find((rarity) => rarity.id === Number(id)) ?? rarities.COMMON;

/** The grandest rarities have several colours, the others only shades of one. */
const GLEAM: Readonly<Record<string, readonly string[]>> = {
  LEGENDARY: ['#FFF0A0', '#FFC21A', '#FF8A1F', '#FFE14D'],
  LIMITED: ['#FFB0C0', '#FF5A7A', '#B44DFF', '#FF7AC0'],
  FAIRY: ['#B8FFE8', '#3ED6B5', '#6BB8FF', '#FFB3EC'],
};

/** Stretched behind cards, tiles and pills: no edge, no words, nothing that a stretch would spoil. */
function background(id: string): Picture {
  const { name, color } = rarityOf(id);
  const colours = GLEAM[name] ?? [
    mix(color, '#FFFFFF', 0.45),
    color,
    mix(color, '#2A1060', 0.12),
    mix(color, '#FFFFFF', 0.2),
  ];
  return still(
    336,
    396,
    `<rect width="336" height="396" fill="${gradient('across', ...colours)}"/><path d="M-40 250L250 -40H330L-40 330Z" fill="#fff" opacity=".22"/><path d="M110 440L400 150V190L150 440Z" fill="#fff" opacity=".16"/>`,
    twinkles(336, 396, 14),
  );
}

/** A badge is a dozen points high: one letter is all that can be read, a word on the wide ones. */
function badge(id: string): Picture {
  const { name, color } = rarityOf(id);
  const wide = name === 'LIMITED' || name === 'FAIRY';
  const [width, height] = wide ? [320, 88] : [192, 104];
  const dark = mix(color, '#2A1060', 0.38);
  const colours = GLEAM[name] ?? [mix(color, '#FFFFFF', 0.3), color];
  const size = height * (wide ? 0.74 : 0.92);
  return still(
    width,
    height,
    `<rect width="${width}" height="${height}" rx="${height / 2}" fill="#fff"/><rect x="6" y="6" width="${width - 12}" height="${height - 12}" rx="${height / 2 - 6}" fill="${gradient('right', ...colours)}"/><rect x="${height * 0.36}" y="13" width="${width - height * 0.72}" height="${height * 0.2}" rx="${height * 0.1}" fill="#fff" opacity=".4"/>`,
    letters(wide ? name : name.slice(0, 1), wide ? width / 2 : width * 0.62, height / 2 + size * 0.34, {
      size,
      align: 'middle',
      maxWidth: width * 0.82,
      outline: dark,
      outlineWidth: height * 0.11,
    }),
    wide ? '' : sparkle(width * 0.3, height / 2, height * 0.56),
  );
}

export const rarityRecipes: Recipes = {
  'rarity/{}_background.png': background,
  'rarity/{}_badge.png': badge,
};
