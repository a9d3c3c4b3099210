import type { MapCamera } from '@/features/platformer';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Moves the map when nothing of that place is in the window. */
export function showPiece(camera: MapCamera, { x, y, width, height }: Box) {
  const { view } = camera.frame;
  const corner = camera.get();
  const [left, low] = [corner.x + x, corner.y + y];
  const isSeen = left + width > 0 && left < view.width && low + height > 0 && low < view.height;
  if (!isSeen) camera.moveTo((view.width - width) / 2 - x, (view.height - height) / 2 - y);
}
