import { heartShape, star } from '../../../kit/shapes.ts';
import { gradient } from '../../../kit/gradient.ts';
import { emojiToy } from '../../../kit/toys.ts';

const GOLD = gradient('down', '#FFF6BE', '#FFC531', '#E08A00');
const DEEP_GOLD = '#B86400';
const PINK = gradient('down', '#FFDDF2', '#FF92CF', '#B867F2');

const wings = (x: number, y: number, reach: number, size: number) => {
  const wing = emojiToy('1fabd', reach, 0, { size, turn: -16, finish: 'pastel' });
  return `<g transform="translate(${x},${y})">${wing}<g transform="scale(-1,1)">${wing}</g></g>`;
};

const pearls = (x: number, y: number, radius: number, count: number, size: number) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i * 2 * Math.PI) / count;
    return `<circle cx="${(x + radius * Math.cos(angle)).toFixed(1)}" cy="${(y + radius * Math.sin(angle)).toFixed(1)}" r="${size}" fill="#fff" opacity=".9"/>`;
  }).join('');

/** A magic powder compact with wings and a keyhole, closed, in a square of 900. */
export function closedCompact({ keyhole = '#4A1D7A', inFront = '' } = {}): string {
  return `${wings(450, 440, 318, 330)}<circle cx="450" cy="500" r="316" fill="${DEEP_GOLD}"/><circle cx="450" cy="474" r="316" fill="${GOLD}"/><circle cx="450" cy="474" r="276" fill="${PINK}" stroke="#fff" stroke-width="8"/>${pearls(450, 474, 244, 28, 9)}<ellipse cx="350" cy="290" rx="96" ry="34" fill="#fff" opacity=".55" transform="rotate(-28 350 290)"/>${heartShape(450, 500, 420, DEEP_GOLD)}${heartShape(450, 486, 420, GOLD)}${heartShape(450, 486, 330, '#FFF0F9')}<circle cx="450" cy="452" r="42" fill="${keyhole}"/><path d="M436 470H464L486 566Q450 584 414 566Z" fill="${keyhole}"/>${star(450, 132, 176, '#FFE14D', '#F5A300')}${heartShape(450, 138, 62, '#FF4FA3')}${emojiToy('1f380', 450, 800, { size: 190 })}${inFront}`;
}

const box = (x: number, y: number, width: number, height: number, round: number) =>
  `M${x + round} ${y}H${x + width - round}Q${x + width} ${y} ${x + width} ${y + round}V${y + height - round}Q${x + width} ${y + height} ${x + width - round} ${y + height}H${x + round}Q${x} ${y + height} ${x} ${y + height - round}V${y + round}Q${x} ${y} ${x + round} ${y}Z`;

/** The mirror's opening, in which two halves of a picture spin until the player stops them. */
const WINDOW = box(122, 312, 756, 606, 120);

/**
 * The same compact open, 1000 x 2000: its mirror is the window, and in place of the powder there is the button. Two short lines
 * mark where the halves meet; a whole one would run through the prize, and through the words that the app shows there.
 */
export const openCompact = (): string =>
  `${wings(500, 1330, 388, 300)}<path fill-rule="evenodd" transform="translate(0,22)" d="${box(44, 226, 912, 780, 200)}${WINDOW}" fill="${DEEP_GOLD}"/><path fill-rule="evenodd" d="${box(44, 226, 912, 780, 200)}${WINDOW}" fill="${GOLD}"/><path fill-rule="evenodd" d="${box(70, 252, 860, 728, 176)}${box(104, 294, 792, 642, 136)}" fill="${PINK}"/><path d="${WINDOW}" fill="none" stroke="#fff" stroke-width="10"/><path d="M500 318V404M500 826V912" stroke="#fff" stroke-width="9" opacity=".85"/><path d="M180 270H420" stroke="#fff" stroke-width="14" stroke-linecap="round" opacity=".7"/>${star(500, 196, 330, '#FFE14D', '#F5A300')}<circle cx="500" cy="196" r="92" fill="#fff"/><circle cx="500" cy="196" r="80" fill="#3B1E5E"/><rect x="330" y="984" width="120" height="64" rx="26" fill="${GOLD}"/><rect x="550" y="984" width="120" height="64" rx="26" fill="${GOLD}"/><circle cx="500" cy="1412" r="392" fill="${DEEP_GOLD}"/><circle cx="500" cy="1385" r="392" fill="${GOLD}"/><circle cx="500" cy="1385" r="350" fill="${PINK}" stroke="#fff" stroke-width="8"/>${pearls(500, 1385, 314, 32, 11)}<circle cx="500" cy="1385" r="276" fill="#7A2BA8"/><circle cx="500" cy="1397" r="262" fill="#4A1D7A"/>${heartShape(500, 1860, 210, DEEP_GOLD)}${heartShape(500, 1850, 190, '#FF5FAE')}<ellipse cx="466" cy="1812" rx="20" ry="11" fill="#fff" opacity=".8" transform="rotate(-30 466 1812)"/>`;
