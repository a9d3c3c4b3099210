import type { SpriteState } from '@/platform/sprite';
import { HoleStatus, type Hole } from '../rules/Hole';
import { MONSTER_HIT_MS, MOVE_MS } from '../rules/MoleRound';
import { CHARACTER, HAMMER, HOLE } from './layout';

type Move = Partial<SpriteState>;

const DEPTH = CHARACTER + HOLE.height / 2;
/** The hammer comes down. */
export const SWING_MS = 50;
const FADE_MS = 100;

const clamp = (value: number) => Math.min(1, Math.max(0, value));

/** Where whoever is in a hole stands at a moment of the round: it shoots up, looks round, and ducks. */
export function characterAt({ status, since, until }: Hole, now: number): Move {
  if (status === HoleStatus.READY) return { y: 0, opacity: 0 };
  const age = now - since;
  if (status === HoleStatus.CATCHED) {
    const swing = clamp((age - SWING_MS) / 120);
    const squash = age < SWING_MS ? 0 : 0.28 * Math.cos(swing * Math.PI * 1.5) * (1 - swing);
    return {
      y: -DEPTH + (squash * CHARACTER) / 2,
      rotation: 0,
      scaleX: 1 + squash * 0.6,
      scaleY: 1 - squash,
      opacity: clamp((until - now) / FADE_MS),
    };
  }
  const up = Math.min(clamp(age / MOVE_MS), clamp((until - now) / MOVE_MS));
  // Stretched by its own speed, then a little swing.
  const settled = clamp((age - MOVE_MS) / 180);
  const stretch = up < 1 ? 0.12 : 0.12 * Math.cos(settled * Math.PI * 2) * (1 - settled);
  return {
    y: -DEPTH * up - (stretch * CHARACTER) / 2,
    rotation: Math.sin((age - MOVE_MS) / 150) * 4 * settled,
    scaleX: 1 - stretch * 0.5,
    scaleY: 1 + stretch,
    opacity: 1,
  };
}

/** The hammer over a hole that was hit. A friend keeps it there for as long as the player is dazed. */
export function hammerAt({ status, since, until }: Hole, now: number): Move {
  if (status !== HoleStatus.CATCHED) return { opacity: 0 };
  const age = now - since;
  const lift = 1 - clamp(age / SWING_MS);
  const rest = age < SWING_MS ? 0 : 1;
  return {
    x: HAMMER * (0.5 * lift + 0.1 * rest),
    y: -HAMMER * (lift + 0.1 * rest),
    rotation: 45 * lift + 10 * rest,
    opacity: clamp((until - now) / (MONSTER_HIT_MS / 6)),
  };
}
