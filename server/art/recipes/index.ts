import type { Recipes } from '../Recipe.ts';
import { fidgetRecipes } from './fidgets.ts';
import { rarityRecipes } from './rarities.ts';
import { roundRecipes } from './rounds.ts';

/** Every picture below /cdn/, by path. */
export const recipes: Recipes = {
  ...fidgetRecipes,
  ...rarityRecipes,
  ...roundRecipes,
};
