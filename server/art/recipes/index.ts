import type { Recipes } from '../Recipe.ts';
import { fidgetRecipes } from './fidgets.ts';

/** Every picture below /cdn/, by path. */
export const recipes: Recipes = {
  ...fidgetRecipes,
};
