import type { MapCamera } from '@/features/rooms/platformer';
import { startFrameLoop } from '@/platform/sprite';
import type { Point } from '@/ui/drag';
import { keepOnMap } from './keepOnMap';
import type { Box } from './showPiece';

/** Points from the edge of the window within which a carried piece pushes the map on. */
const EDGE = 56;
/** Points a second at the very edge. */
const FASTEST = 900;

/** A piece on its way under a finger: it stays there, also while it pushes the map on at the edge of the window. */
export class Carrying {
  private finger;
  private readonly seen;
  readonly stop = startFrameLoop((elapsed) => this.push(elapsed));

  constructor(
    private readonly camera: MapCamera,
    private readonly piece: Box,
    private readonly start: Point,
    /** So much of the window's lower end lies behind a bar. */
    private readonly covered: number,
    private readonly show: (place: Point) => void,
  ) {
    this.finger = start;
    this.seen = camera.get();
  }

  moveTo(finger: Point) {
    this.finger = finger;
    this.show(this.find());
  }

  /** Where on the map the piece is now. */
  find(): Point {
    const { camera, piece, finger, start, seen } = this;
    const now = camera.get();
    const x = piece.x + finger.x - start.x - now.x + seen.x;
    const y = piece.y - finger.y + start.y - now.y + seen.y;
    return keepOnMap({ ...piece, x, y });
  }

  private push(elapsed: number) {
    const { camera, covered, finger } = this;
    const { width, height } = camera.frame.view;
    const [x, y] = [pull(finger.x, width), pull(finger.y, height - covered)];
    if (!x && !y) return;
    const way = (FASTEST * Math.min(elapsed, 100)) / 1000;
    const from = camera.get();
    camera.moveTo(from.x - x * way, from.y + y * way);
    this.show(this.find());
  }
}

/** -1 at the beginning of a length, 1 at its end, 0 everywhere but near them. */
function pull(at: number, length: number): number {
  const nearness = Math.max(0, at - length + EDGE) - Math.max(0, EDGE - at);
  return Math.max(-1, Math.min(1, nearness / EDGE));
}
