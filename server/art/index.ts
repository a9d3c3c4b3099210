export { drawPicture, hasRecipe, unpaintedPaths } from './drawPicture.ts';
export { recipes } from './recipes/index.ts';
