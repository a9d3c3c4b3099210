import type { Picture } from './kit/Picture.ts';

/**
 * Draws the picture for a file path, such as 'rarity/3_badge.png'. `parts` is then ['3'], as this recipe's key in `Recipes` is
 * 'rarity/{}_badge.png'.
 */
export type Recipe = (...parts: string[]) => Picture | Promise<Picture>;

/**
 * From path to recipe. A part in braces stands for many paths: `{}` for letters and digits,
 * `{a|b}` for just these. 'rarity/{}_badge.png' covers 'rarity/3_badge.png'.
 */
export type Recipes = Readonly<Record<string, Recipe>>;
