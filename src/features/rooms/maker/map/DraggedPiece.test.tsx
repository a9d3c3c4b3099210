import { afterEach, expect, it, vi } from 'vitest';
import { MAP_SIZE } from '@/api/mapSettings';
import { MapCamera } from '@/features/rooms/platformer';
import { DraggedPiece } from './DraggedPiece';

const view = { width: 400, height: 800 };
const piece = { x: 100, y: 200, width: 300, height: 40 };
const start = { x: 200, y: 500 };

vi.useFakeTimers();
afterEach(() => vi.clearAllTimers());

function carry() {
  const camera = new MapCamera({ view, map: MAP_SIZE, below: 300 });
  const show = vi.fn();
  // A bar covers the lowest 80 points of the window.
  return { camera, show, carrying: new DraggedPiece(camera, piece, start, 80, show) };
}

it('keeps a dragged piece under the finger while the map scrolls at the edge of the screen', () => {
  const { camera, carrying } = carry();
  carrying.moveTo({ x: 395, y: 500 });
  vi.advanceTimersByTime(300);
  const { x } = camera.get();
  expect(x).toBeLessThan(-100);
  expect(carrying.placeOnMap()).toEqual({ x: piece.x + 195 - x, y: piece.y });
  vi.advanceTimersByTime(5000);
  expect(camera.get().x).toBe(view.width - MAP_SIZE.width);
  carrying.stop();
  const stoppedAt = camera.get();
  vi.advanceTimersByTime(300);
  expect(camera.get()).toEqual(stoppedAt);
});

it('keeps at least 28 points of a dragged piece on the map', () => {
  const { carrying } = carry();
  carrying.moveTo({ x: -900, y: 4000 });
  expect(carrying.placeOnMap()).toEqual({ x: 28 - piece.width, y: 28 - piece.height });
  carrying.stop();
});
