type Direction = 'down' | 'right' | 'across' | 'glow';

/**
 * A colour gradient as a fill: `fill="${gradient('down', '#FF8AD0', '#FF3E9D')}"`. Its definition is added
 * when the picture is painted. 'across' runs from the upper left to the lower right corner, 'glow' from the middle outwards.
 * Colours: #RRGGBB or #RRGGBBAA.
 */
export const gradient = (direction: Direction, ...colours: string[]) =>
  `url(#${direction}-${colours.map((colour) => colour.slice(1)).join('-')})`;

const ENDS: Record<Exclude<Direction, 'glow'>, string> = {
  down: 'x1="0" y1="0" x2="0" y2="1"',
  right: 'x1="0" y1="0" x2="1" y2="0"',
  across: 'x1="0" y1="0" x2="1" y2="1"',
};

/** The definitions of all gradients that a drawing uses. */
export function gradientDefinitions(drawing: string): string {
  const names = new Set(drawing.match(/(?<=url\(#)(down|right|across|glow)(-[0-9a-fA-F]{6,8})+(?=\))/g));
  return Array.from(names, (name) => {
    const [direction, ...colours] = name.split('-') as [Direction, ...string[]];
    const stops = colours
      .map((colour, i) => {
        const opacity = colour.length === 8 ? ` stop-opacity="${parseInt(colour.slice(6), 16) / 255}"` : '';
        return `<stop offset="${i / Math.max(1, colours.length - 1)}" stop-color="#${colour.slice(0, 6)}"${opacity}/>`;
      })
      .join('');
    return direction === 'glow'
      ? `<radialGradient id="${name}">${stops}</radialGradient>`
      : `<linearGradient id="${name}" ${ENDS[direction]}>${stops}</linearGradient>`;
  }).join('');
}
