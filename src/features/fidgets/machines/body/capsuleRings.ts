/** Where a capsule lies in the machine's window: its middle, its turn in degrees, its layer and its ring. */
export interface CapsulePlace {
  x: number;
  y: number;
  rotation: number;
  zIndex: number;
  ring: 0 | 1;
}

type Random = () => number;

const TURN = Math.PI / 6;
const LAYERS = 20;

/** Two rings that overlap, for a window of this size. */
function ringsOf(size: number) {
  // About half the width of both rings together.
  const widest = 0.349 * size;
  const apart = widest / 3;
  const [x, y] = [size / 1.8, size / 2.6];
  return {
    centres: [
      { x: x - apart, y },
      { x: x + apart, y },
    ] as const,
    radius: 0.7 * widest,
    jitter: widest * 0.05,
  };
}

/** The first half lies on the left ring, the others on the right one, none quite in line. */
export function layCapsules(count: number, size: number, random: Random): CapsulePlace[] {
  const { centres, radius, jitter } = ringsOf(size);
  const half = Math.ceil(count / 2);
  return Array.from({ length: count }, (_, i) => {
    const ring = i < half ? 0 : 1;
    const angle = ((i - ring * half) / (ring ? count - half : half)) * 2 * Math.PI;
    return {
      x: centres[ring].x + Math.cos(angle) * radius + (random() - 0.5) * jitter,
      y: centres[ring].y + Math.sin(angle) * radius + (random() - 0.5) * jitter,
      rotation: random() * 360,
      zIndex: Math.floor(random() * LAYERS) + 1,
      ring,
    };
  });
}

/** One step of stirring: the rings turn in opposite directions, and every capsule rolls. */
export function stirCapsules(places: readonly CapsulePlace[], size: number, random: Random): CapsulePlace[] {
  const { centres } = ringsOf(size);
  return places.map(({ x, y, rotation, zIndex, ring }) => {
    const centre = centres[ring];
    const angle = Math.atan2(y - centre.y, x - centre.x) + (ring ? TURN : -TURN);
    const distance = Math.hypot(x - centre.x, y - centre.y);
    const roll = (45 + random() * 45) * (random() > 0.5 ? 1 : -1);
    return {
      x: centre.x + distance * Math.cos(angle),
      y: centre.y + distance * Math.sin(angle),
      rotation: rotation + roll,
      zIndex: Math.min(LAYERS, Math.max(1, zIndex + Math.floor(random() * 6) - 3)),
      ring,
    };
  });
}
