import { letters } from '../kit/letters.ts';
import { gradient } from '../kit/gradient.ts';
import { sparkle, star } from '../kit/shapes.ts';
import { emojiToy } from '../kit/toys.ts';

export type PhotocardColour = 'Pink' | 'Blue';

interface Look {
  /** Foil from light to dark. */
  colours: readonly [string, string, string];
  /** The character on the card, by the name of its toy picture. */
  toyCode: string;
}

/** The two photocards of the new semester's party. Each shows a character of its own. */
export const photocards: Readonly<Record<PhotocardColour, Look>> = {
  Pink: { colours: ['#FFD9EC', '#FF7FB8', '#D8307E'], toyCode: '1f419' },
  Blue: { colours: ['#CDEBFF', '#58AEF7', '#2566D8'], toyCode: '1f427' },
};

/** A shape with zigzag edges, like a bag of foil. */
function foil(width: number, height: number): string {
  const teeth = 11;
  const tooth = width / teeth;
  const edge = (y: number, direction: 1 | -1) =>
    Array.from({ length: teeth }, (_, i) => {
      const x = direction > 0 ? i * tooth : width - i * tooth;
      return `L${(x + (direction * tooth) / 2).toFixed(1)} ${y - direction * 9}L${(x + direction * tooth).toFixed(1)} ${y}`;
    }).join('');
  return `M0 0${edge(0, 1)}V${height}${edge(height, -1)}Z`;
}

/** A photocard's foil bag, still sealed, in a square of 480: its face, or its back with a question mark. */
export function photocard(colour: PhotocardColour, side: 'face' | 'back'): string {
  const { colours, toyCode: who } = photocards[colour];
  const [light, main, dark] = colours;
  const [width, height] = [300, 410];
  const bag = foil(width, height);
  const shine = `<clipPath id="bag"><path d="${bag}"/></clipPath><g clip-path="url(#bag)"><path d="M-40 300L200 -20H270L20 ${height}H-40Z" fill="#fff" opacity=".22"/><path d="M150 ${height}L${width} 190V250L190 ${height}Z" fill="#fff" opacity=".16"/></g>`;
  const crimps = `<g stroke="${dark}" stroke-opacity=".35" stroke-width="4">${[24, 34, height - 34, height - 24].map((y) => `<path d="M8 ${y}H${width - 8}"/>`).join('')}</g>`;
  const middle =
    side === 'face'
      ? `<rect x="40" y="62" width="220" height="266" rx="30" fill="${gradient('down', '#FFFFFF', light)}"/>${emojiToy(who, 150, 196, { size: 214 })}${star(68, 92, 44, '#FFE14D', '#FFB21F')}${sparkle(238, 300, 54, '#FFFFFF')}<rect x="70" y="344" width="160" height="16" rx="8" fill="#fff" opacity=".75"/>`
      : `${star(150, 200, 236, '#FFFFFF', light)}${letters('?', 150, 258, { size: 164, align: 'middle', fill: main })}${[
          [58, 84],
          [242, 84],
          [58, 324],
          [242, 324],
        ]
          .map(([x = 0, y = 0]) => star(x, y, 40, '#FFFFFFB0'))
          .join('')}`;
  return `<g transform="translate(90,35)"><path d="${bag}" transform="translate(0,12)" fill="${dark}"/><path d="${bag}" fill="${gradient('across', light, main, main, dark)}"/>${shine}${crimps}${middle}</g>`;
}
