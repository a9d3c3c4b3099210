import type { Picture } from './kit/Picture.ts';

/** Draws the picture for a file path. Gets the parts of the path that match the braces in `Recipes`, in order. */
export type Recipe = (...parts: string[]) => Picture | Promise<Picture>;

/**
 * From path to recipe. A part in braces stands for many paths: `{}` for letters and digits,
 * `{a|b}` for just these. 'rarity/{}_badge.png' covers 'rarity/3_badge.png'.
 */
export type Recipes = Readonly<Record<string, Recipe>>;
