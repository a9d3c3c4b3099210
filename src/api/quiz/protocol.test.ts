import { expect, it } from 'vitest';
import type { QuizWaitTime } from './records';
import { judgedAt, phaseAt } from './protocol';

const times: QuizWaitTime = {
  startCountDown: 5,
  showStartMessage: 4,
  topicTime: 3,
  noCountDownTime: 2,
  countDownTime: 3,
  delayTime: 1,
  failTime: 4,
  rewardMore: 2,
  rewardMoreAdPercent: 0,
  exitAdPercent: 0,
};

/** All phases of a quiz: the second in which each begins, its name, its question's number and the seconds left (rounded), if any. */
function listPhases(count: number) {
  const found: string[] = [];
  for (let second = -1; second < 40; second += 0.5) {
    const { name, ...rest } = phaseAt(second * 1000 + 1, times, count);
    const line = [name, ...Object.values(rest)].join(' ');
    if (!found.at(-1)?.endsWith(`: ${line}`)) found.push(`${second}: ${line}`);
  }
  return found;
}

it('counts down, asks one question after the other, and ends', () => {
  const expected = `
    -1: waiting, 0: starting 5, 0.5: starting 4, 1.5: starting 3, 2.5: starting 2, 3.5: starting 1, 5: started,
    9: topic 1, 12: question 1, 14: countDown 1 3, 14.5: countDown 1 2, 15.5: countDown 1 1, 16.5: countDown 1 0,
    17: locked 1, 18: reveal 1,
    22: topic 2, 25: question 2, 27: countDown 2 3, 27.5: countDown 2 2, 28.5: countDown 2 1, 29.5: countDown 2 0,
    30: locked 2, 31: reveal 2, 35: over`;
  expect(listPhases(2)).toEqual(expected.trim().split(/,\s+/));
});

it('judges answers after they are locked and before the right one is shown', () => {
  for (const number of [1, 2]) {
    expect(phaseAt(judgedAt(times, number), times, 2)).toEqual({ name: 'locked', number });
  }
});
