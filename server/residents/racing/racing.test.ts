import { expect, it } from 'vitest';
import { GAME_ID } from '../../../src/api/games/records.ts';
import { POINTS_A_SECOND, STEP_MS, type Walk } from '../../../src/api/plays/protocol.ts';
import { TrafficLight } from '../../../src/api/plays/records.ts';
import { residentAdventures, worldStart } from '../../content/index.ts';
import { courseWithWay } from './courseWithWay.ts';
import { findWay } from './findWay.ts';
import { RaceRunner, type RunnerCourse } from './RaceRunner.ts';

const races = [GAME_ID.DESSERT, GAME_ID.CHRISTMAS, GAME_ID.SEASIDE];

it.each(races)(
  'finds a way to the goal of race %i from the start and from anywhere on the ground',
  (game) => {
    const { way, start, goal } = courseWithWay(game) as RunnerCourse;
    const seconds = ((way.stepsFrom(start) ?? Infinity) * STEP_MS) / 1000;
    expect(seconds).toBeGreaterThanOrEqual((goal.x - start.x) / POINTS_A_SECOND);
    expect(seconds).toBeLessThan(40);
    for (let x = start.x; x < goal.x; x += 100) expect(way.stepsFrom({ x, y: 0 })).toBeLessThan(1300);
  },
);

it.each(residentAdventures)('finds a way to the top of the adventure $name.en', ({ steps }) => {
  // `y` is a step's lower edge. Characters stand on the upper one, 40 points higher.
  const ledges = steps.map(({ x, y, width }) => ({ x, y: y + 40, width }));
  const top = ledges.reduce((highest, ledge) => (ledge.y > highest.y ? ledge : highest));
  const start = { x: worldStart.x, y: 0 };
  const way = findWay({ ledges, farthest: 1880, goal: { x: top.x - 60, y: top.y } }, start);
  expect(top.y).toBeGreaterThan(2400);
  expect(way.stepsFrom(start)).toBeGreaterThan(400);
});

it('makes a runner stop at red, and puts it back to the start if it stops too late', () => {
  const course = courseWithWay(GAME_ID.DESSERT) as RunnerCourse;
  const { Green, Yellow, Red } = TrafficLight;
  // Each light lasts one second: yellow comes after 8 seconds, red after 10.
  const lightList = [...Array<TrafficLight>(8).fill(Green), Yellow, Yellow, Red, Red, Red, Green];
  const raceSeconds = 90;
  /**
   * Returns where the runner is every 100 ms. `random`: with 0.01 the runner is still running at red, with 0.5 it stops in
   * time.
   */
  const run = (random: number) => {
    const places: Walk[] = [];
    const runner = new RaceRunner({ course, tell: () => {}, onGoal: () => {}, random: () => random });
    runner.begin({ startedAt: 0, lightList }, raceSeconds);
    for (let now = 0; now < 13_000; now += 100) {
      runner.advance(100, now);
      places.push({ ...runner.walk });
    }
    return places;
  };
  const careful = run(0.5);
  expect(careful[79]?.x).toBeGreaterThan(1000);
  expect(careful.slice(101).every(({ xSpeed, ySpeed }) => xSpeed === 0 && ySpeed === 0)).toBe(true);
  expect(run(0.01).at(-1)).toMatchObject(course.start);
});
