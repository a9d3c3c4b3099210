export { drawPicture, hasRecipe, unpaintedPaths } from './drawPicture.ts';
export type { FidgetDesign } from '../content/fidgets/FidgetDesign.ts';
export { recipes } from './recipes/index.ts';
