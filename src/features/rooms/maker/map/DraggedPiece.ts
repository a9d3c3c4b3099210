import type { MapCamera } from '@/features/rooms/platformer';
import { startFrameLoop } from '@/platform/sprite';
import type { Point } from '@/ui/drag';
import { keepOnMap } from './keepOnMap';
import type { Box } from './showPiece';

/** The map scrolls while the finger holds a piece nearer than this to the edge of the window, in points. */
const EDGE = 56;
/** How fast the map scrolls at the very edge, in points a second. */
const FASTEST = 900;

/** A piece that is being dragged. It stays under the finger, also while the map scrolls at the edge of the window. */
export class DraggedPiece {
  private finger;
  private readonly cameraAtStart;
  readonly stop = startFrameLoop((elapsed) => this.push(elapsed));

  constructor(
    /** Its position is that of the map's lower left corner, measured from the window's lower left corner. */
    private readonly camera: MapCamera,
    private readonly piece: Box,
    private readonly start: Point,
    /** The height of the bar that covers the lower end of the window. */
    private readonly covered: number,
    private readonly show: (place: Point) => void,
  ) {
    this.finger = start;
    this.cameraAtStart = camera.get();
  }

  moveTo(finger: Point) {
    this.finger = finger;
    this.show(this.placeOnMap());
  }

  /** Where on the map the piece is now. */
  placeOnMap(): Point {
    const { camera, piece, finger, start, cameraAtStart } = this;
    const now = camera.get();
    const x = piece.x + finger.x - start.x - now.x + cameraAtStart.x;
    const y = piece.y - finger.y + start.y - now.y + cameraAtStart.y;
    return keepOnMap({ ...piece, x, y });
  }

  private push(elapsed: number) {
    const { camera, covered, finger } = this;
    const { width, height } = camera.frame.view;
    const [x, y] = [pull(finger.x, width), pull(finger.y, height - covered)];
    if (!x && !y) return;
    const distance = (FASTEST * Math.min(elapsed, 100)) / 1000;
    const from = camera.get();
    camera.moveTo(from.x - x * distance, from.y + y * distance);
    this.show(this.placeOnMap());
  }
}

/** How fast the map scrolls, as a share of `FASTEST`: -1 or 1 with the finger at an edge of the window, 0 far from both. */
function pull(at: number, length: number): number {
  const nearness = Math.max(0, at - length + EDGE) - Math.max(0, EDGE - at);
  return Math.max(-1, Math.min(1, nearness / EDGE));
}
