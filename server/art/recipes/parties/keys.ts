import type { Recipes } from '../../Recipe.ts';

export const keysRecipes: Recipes = {};
