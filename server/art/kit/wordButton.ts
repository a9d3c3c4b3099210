import { still, type Picture } from './Picture.ts';
import { plate, PLATE_COLOURS, type PlateColour } from './shapes.ts';
import { title } from './title.ts';

/** A glossy button that carries its own words. */
export function wordButton(words: string, colour: PlateColour, width: number, height: number): Picture {
  const colours = PLATE_COLOURS[colour];
  return still(
    width,
    height,
    plate(6, 6, width - 12, height - 12, { colours }),
    title(words, width / 2, height * 0.62, {
      size: height * 0.44,
      edge: colour === 'yellow' ? '#B05A00' : colours[2],
      maxWidth: width * 0.8,
    }),
  );
}

/** A round button with a white sign, drawn in a square of 120. */
export const signButton = (sign: string, colour: PlateColour): Picture =>
  still(
    120,
    120,
    plate(5, 4, 110, 112, { colours: PLATE_COLOURS[colour] }),
    `<g fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round" stroke-linejoin="round">${sign}</g>`,
  );

export const SIGNS = {
  close: '<path d="M42 37L78 73M78 37L42 73"/>',
  back: '<path d="M70 33L46 55L70 77"/>',
  camera: '<path d="M32 44H44L50 35H70L76 44H88V78H32Z"/><circle cx="60" cy="60" r="9"/>',
  help: '<path d="M46 48Q46 32 60 32T74 47Q74 56 60 62V67"/><path d="M60 84V84.1"/>',
  percent: '<path d="M76 34L44 76"/><circle cx="44" cy="42" r="7"/><circle cx="76" cy="68" r="7"/>',
} as const;
