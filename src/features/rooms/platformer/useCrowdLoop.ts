import { CHARACTER_WIDTH } from '@/api/plays/protocol';
import { useGameLoop } from '@/ui/game';
import type { Crowd } from './Crowd';
import type { MapCamera } from './MapCamera';

/** Runs `step` for as long as anybody moves, and keeps the camera on the player. */
export function useCrowdLoop(crowd: Crowd, camera: MapCamera, step: (dt: number) => void) {
  const draw = (dt: number) => {
    step(dt);
    const { x, y } = crowd.shownPosition();
    camera.follow({ x: x + CHARACTER_WIDTH / 2, y });
  };
  useGameLoop(draw, { isNeeded: crowd.isMoving });
}
