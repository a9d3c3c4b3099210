/** Soft and alive: something to be squeezed. */
export const breathe = [{}, { scaleX: 1.035, scaleY: 0.94 }];
