import type { SpriteState } from './contract';

export const INITIAL_STATE: SpriteState = {
  x: 0,
  y: 0,
  scale: 1,
  scaleX: 1,
  scaleY: 1,
  rotation: 0,
  opacity: 1,
};
