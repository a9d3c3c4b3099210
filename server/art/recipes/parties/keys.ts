import type { Recipes } from '../../Recipe.ts';
import { hubRecipes } from './keys/hub.ts';
import { machineRecipes } from './keys/machine.ts';
import { shopRecipes } from './keys/shop.ts';

/** The third birthday with its magic keys. */
export const keysRecipes: Recipes = { ...hubRecipes, ...machineRecipes, ...shopRecipes };
