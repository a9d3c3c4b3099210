import type { FidgetFace } from '../FidgetDesign.ts';
import { sparkle } from './shapes.ts';

const INK = '#3A1D2E';

/** A pale rim keeps the face readable on chocolate and on the night sky. */
const RIM = 'stroke="#fff" stroke-opacity=".5"';

const openEye = (x: number) =>
  `<ellipse cx="${x}" cy="0" rx="12" ry="15" fill="${INK}" ${RIM} stroke-width="4"/><circle cx="${x - 4}" cy="-6" r="5" fill="#fff"/><circle cx="${x + 4}" cy="6" r="2.4" fill="#fff"/>`;
const line = (d: string) =>
  `<g fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="${d}" ${RIM} stroke-width="12"/><path d="${d}" stroke="${INK}" stroke-width="6.5"/></g>`;
const smilingEye = (x: number) => line(`M${x - 12} 5Q${x} -13 ${x + 12} 5`);
const closedEye = (x: number) => line(`M${x - 12} -2Q${x} 12 ${x + 12} -2`);
const bothEyes = (eye: (x: number) => string) => eye(-44) + eye(44);
const smile = line('M-13 17Q0 33 13 17');
const openMouth = `<path d="M-15 16Q0 12 15 16Q13 40 0 40Q-13 40 -15 16Z" fill="${INK}"/><ellipse cx="0" cy="34" rx="8" ry="5" fill="#FF7A9C"/>`;

const FACES: Record<FidgetFace, string> = {
  smile: bothEyes(openEye) + smile,
  happy: bothEyes(smilingEye) + openMouth,
  sleepy: bothEyes(closedEye) + `<ellipse cx="0" cy="24" rx="7" ry="5" fill="${INK}"/>`,
  wink: openEye(-44) + smilingEye(44) + smile,
  wow: bothEyes(openEye) + `<ellipse cx="0" cy="28" rx="9" ry="12" fill="${INK}"/>`,
  cat: bothEyes(openEye) + line('M-20 16Q-10 30 0 17Q10 30 20 16'),
  shy: bothEyes(openEye) + line('M-11 25Q-5 17 0 25Q5 32 11 25'),
  grumpy: bothEyes(openEye) + line('M-60 -22L-30 -13M60 -22L30 -13M-13 30Q0 16 13 30'),
  tongue: bothEyes(smilingEye) + smile + '<path d="M-2 25Q12 22 12 33Q10 42 2 38Z" fill="#FF6B93"/>',
  starry: sparkle(-44, 0, 42, INK) + sparkle(44, 0, 42, INK) + openMouth,
};

/** Toys whose middle is no place for a face: how far to move it, in shares of the toy, and how large it is there. */
const PLACES: Readonly<Record<string, readonly [x: number, y: number, scale: number]>> = {
  '1f369': [0, 0.27, 0.64], // doughnut: below the hole
  '1f951': [-0.07, 0.1, 0.5], // avocado: on the stone
  '1f373': [-0.06, 0.02, 0.5], // egg in its pan
};

/** A face for a body of the given width, its eyes a little above the middle. */
export function drawFace(face: FidgetFace, toy: string, x: number, y: number, bodyWidth: number): string {
  const [right, down, share] = PLACES[toy] ?? [0, 0, 1];
  const scale = Math.min(1.5, bodyWidth / 230) * share;
  const place = `translate(${(x + right * bodyWidth).toFixed(1)},${(y + down * bodyWidth).toFixed(1)}) scale(${scale.toFixed(3)})`;
  const cheeks =
    '<g fill="#FF5C8A" opacity=".55"><ellipse cx="-70" cy="21" rx="15" ry="9.5"/><ellipse cx="70" cy="21" rx="15" ry="9.5"/></g>';
  return `<g transform="${place}">${cheeks}${FACES[face]}</g>`;
}
