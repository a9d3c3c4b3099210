import { expect, it } from 'vitest';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { createGameClock } from '@/ui/game';
import { TennisPlay, type Judgement } from './TennisPlay';

interface Trial {
  /** The most rallies of each ball, and after which the next one is served. */
  balls: readonly (readonly [number, number])[];
  isGolden?: boolean;
  frame?: number;
  /** Called before each frame. */
  hand?: (play: TennisPlay) => void;
}

/** Plays to the end, or for a minute. */
function playTennis({ balls, isGolden = false, frame = 16, hand }: Trial) {
  const clock = createGameClock();
  const meetings: { judgement: Judgement; at: number }[] = [];
  let endedAt: number | undefined;
  const play: TennisPlay = new TennisPlay({
    ballInfoList: balls.map(([maxRallyCount, nextBallLaunchCount]) => ({
      maxRallyCount,
      nextBallLaunchCount,
    })),
    isGoldenBallRound: isGolden,
    clock,
    onMeeting: (judgement) => meetings.push({ judgement, at: clock.now() }),
    onServe: () => undefined,
    onEnd: () => void (endedAt = clock.now()),
  });
  play.begin();
  while (endedAt === undefined && clock.now() < 60_000) {
    clock.tick(frame);
    hand?.(play);
    play.step(frame);
  }
  return { play, meetings, endedAt };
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
] as const)('a %s racket %i points away from the ball: %s', (how, off, judgement, points) => {
  const { play, meetings } = playTennis({ balls: [[1, 1]], hand: follow(off, how === 'held') });
  expect(meetings.map((meeting) => meeting.judgement)).toEqual([judgement]);
  expect(play.totalScore).toBe(points);
});

it.each([
  [
    'as it should be',
    [
      [3, 2],
      [2, 2],
    ],
    5,
  ],
  [
    'when a ball would stop before it calls the next one',
    [
      [1, 4],
      [2, 9],
    ],
    3,
  ],
] as const)('serves one ball after another and ends with the last, %s', (_, balls, rallies) => {
  const { meetings, endedAt } = playTennis({ balls });
  expect(meetings).toHaveLength(rallies);
  expect(endedAt).toBeLessThan(10_000);
});

it('lets a keyboard reach every ball', () => {
  const towards = (way: number) => (Math.abs(way) < 10 ? 0 : Math.sign(way));
  const { meetings } = playTennis({
    balls: [[12, 12]],
    hand: ({ racket, balls: [ball] }) =>
      ball && racket.steer(towards(ball.x - racket.x), towards(ball.y - racket.y)),
  });
  expect(meetings.map(({ judgement }) => judgement)).not.toContain('miss');
});

it('meets balls at the same moments on a slow phone', () => {
  const [quick, slow] = [8, 50].map((frame) => playTennis({ balls: [[5, 1]], frame }).endedAt ?? 0);
  expect(Math.abs((quick ?? 0) - (slow ?? 0))).toBeLessThan(400);
});

it('keeps a golden ball on the screen at every serve, and gives it to whoever hits it', () => {
  const seen: { x: number; y: number }[] = [];
  const watch = ({ balls: [ball] }: TennisPlay) => {
    if (ball && ball.size > 99) seen.push({ x: ball.x, y: ball.y });
  };
  const missed = playTennis({ balls: [[12, 12]], isGolden: true, hand: watch });
  expect(seen.length).toBeGreaterThan(11);
  for (const { x, y } of seen) {
    expect(Math.min(x, SCREEN_WIDTH - x)).toBeGreaterThan(0);
    expect(Math.min(y, SCREEN_HEIGHT - y)).toBeGreaterThan(0);
  }
  expect(missed.play.isGoldenBallEarned).toBe(missed.meetings.some(({ judgement }) => judgement !== 'miss'));
  expect(playTennis({ balls: [[1, 1]], isGolden: true, hand: follow(0) }).play.isGoldenBallEarned).toBe(true);
  expect(playTennis({ balls: [[1, 1]], hand: follow(0) }).play.isGoldenBallEarned).toBe(false);
});
