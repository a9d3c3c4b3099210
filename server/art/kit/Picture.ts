/** A drawing as SVG. The toys and gradients that `emojiToy()` and `gradient()` name in it are added when it is painted. */
export interface Picture {
  width: number;
  height: number;
  /** One drawing, or several for a picture that moves. */
  frames: string[];
  /** How long each frame of a moving picture stays, in milliseconds. */
  frameTime?: number;
}

/** The size of a whole screen's background: `still(...PHONE, …)`. Phones of other proportions cut off some of its edges. */
export const PHONE = [780, 1688] as const;

export const still = (width: number, height: number, ...layers: string[]): Picture => ({
  width,
  height,
  frames: [layers.join('')],
});

/** `draw` gets how far the loop has come, from 0 to just under 1. */
export const moving = (
  width: number,
  height: number,
  { frames, frameTime }: { frames: number; frameTime: number },
  draw: (progress: number) => string,
): Picture => ({
  width,
  height,
  frames: Array.from({ length: frames }, (_, i) => draw(i / frames)),
  frameTime,
});
