import { expect, it } from 'vitest';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { createGameClock } from '@/ui/game';
import { TennisPlay, type Judgement } from './TennisPlay';

interface Trial {
  /** For each ball, how many rallies it lasts, and after how many of them the next ball is served. */
  balls: readonly (readonly [number, number])[];
  isGolden?: boolean;
  frame?: number;
  beforeFrame?: (play: TennisPlay) => void;
}

/** Plays to the end, or for a minute. */
function playTennis({ balls, isGolden = false, frame = 16, beforeFrame }: Trial) {
  const clock = createGameClock();
  const judged: Judgement[] = [];
  let endedAt: number | undefined;
  const play: TennisPlay = new TennisPlay({
    ballInfoList: balls.map(([maxRallyCount, nextBallLaunchCount]) => ({
      maxRallyCount,
      nextBallLaunchCount,
    })),
    isGoldenBallRound: isGolden,
    clock,
    onJudgement: (judgement) => judged.push(judgement),
    onServe: () => undefined,
    onEnd: () => void (endedAt = clock.now()),
  });
  play.begin();
  while (endedAt === undefined && clock.now() < 60_000) {
    clock.tick(frame);
    beforeFrame?.(play);
    play.step(frame);
  }
  return { play, judged, endedAt };
}

const follow =
  (off: number, isHeld = true) =>
  ({ racket, balls: [ball] }: TennisPlay) => {
    if (isHeld) racket.pickRacket();
    if (ball) Object.assign(racket, { x: ball.x + off, y: ball.y });
  };

it.each([
  ['held', 0, 'perfect', 100],
  ['held', 48, 'perfect', 100],
  ['held', 50, 'good', 50],
  ['held', 120, 'good', 50],
  ['held', 123, 'miss', 10],
  ['resting', 43, 'perfect', 100],
  ['resting', 45, 'good', 50],
  ['resting', 111, 'miss', 10],
] as const)('judges a %s racket %i pixels away from the ball as "%s"', (how, off, judgement, points) => {
  const { play, judged } = playTennis({ balls: [[1, 1]], beforeFrame: follow(off, how === 'held') });
  expect(judged).toEqual([judgement]);
  expect(play.totalScore).toBe(points);
});

it.each([
  [
    'if the next one is due while a ball is in play',
    [
      [3, 2],
      [2, 2],
    ],
    5,
  ],
  [
    'if a ball stops before the next one is due',
    [
      [1, 4],
      [2, 9],
    ],
    3,
  ],
] as const)('serves all balls and then ends, %s', (_, balls, rallies) => {
  const { judged, endedAt } = playTennis({ balls });
  expect(judged).toHaveLength(rallies);
  expect(endedAt).toBeLessThan(10_000);
});

it('lets a player reach every ball with the keyboard', () => {
  const towards = (distance: number) => (Math.abs(distance) < 10 ? 0 : Math.sign(distance));
  const { judged } = playTennis({
    balls: [[12, 12]],
    beforeFrame: ({ racket, balls: [ball] }) =>
      ball && racket.steer(towards(ball.x - racket.x), towards(ball.y - racket.y)),
  });
  expect(judged).not.toContain('miss');
});

it('lasts as long on a slow phone as on a fast one', () => {
  const [quick, slow] = [8, 50].map((frame) => playTennis({ balls: [[5, 1]], frame }).endedAt ?? 0);
  expect(Math.abs((quick ?? 0) - (slow ?? 0))).toBeLessThan(400);
});

it('keeps a golden ball on the screen, and awards it when it is hit', () => {
  const seen: { x: number; y: number }[] = [];
  const watch = ({ balls: [ball] }: TennisPlay) => {
    // At this size the ball has come to the player.
    if (ball && ball.size > 99) seen.push({ x: ball.x, y: ball.y });
  };
  const unmoved = playTennis({ balls: [[12, 12]], isGolden: true, beforeFrame: watch });
  expect(seen.length).toBeGreaterThan(11);
  for (const { x, y } of seen) {
    expect(Math.min(x, SCREEN_WIDTH - x)).toBeGreaterThan(0);
    expect(Math.min(y, SCREEN_HEIGHT - y)).toBeGreaterThan(0);
  }
  expect(unmoved.play.isGoldenBallEarned).toBe(unmoved.judged.some((judgement) => judgement !== 'miss'));
  expect(
    playTennis({ balls: [[1, 1]], isGolden: true, beforeFrame: follow(0) }).play.isGoldenBallEarned,
  ).toBe(true);
  expect(playTennis({ balls: [[1, 1]], beforeFrame: follow(0) }).play.isGoldenBallEarned).toBe(false);
});
