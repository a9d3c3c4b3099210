import { expect, it } from 'vitest';
import { pickQuestions, quizQuestions, quizTimings, type QuizQuestion } from '../../content/index.ts';
import { planAnswer } from './planAnswer.ts';

it('answers in time, and right so often that some computer player usually wins, but not always', () => {
  const rounds = 2000;
  const players = 6;
  let won = 0;
  let right = 0;
  const { topicTime, noCountDownTime, countDownTime } = quizTimings;
  for (let round = 0; round < rounds; round += 1) {
    const asked = pickQuestions(new Set(), Math.random).map((index) => quizQuestions[index] as QuizQuestion);
    const results = Array.from({ length: players }, () =>
      asked.map((question) => {
        const last = planAnswer(question, quizTimings, Math.random).at(-1);
        expect(last?.at).toBeGreaterThan(topicTime * 1000);
        expect(last?.at).toBeLessThan((topicTime + noCountDownTime + countDownTime) * 1000);
        // A question's line begins with its answer.
        return last?.side === question.line[0];
      }),
    );
    right += results.flat().filter(Boolean).length;
    if (results.some((answers) => answers.every(Boolean))) won += 1;
  }
  const share = right / (rounds * players * 7);
  expect(share).toBeGreaterThan(0.7);
  expect(share).toBeLessThan(0.8);
  expect(won / rounds).toBeGreaterThan(0.5);
  expect(won / rounds).toBeLessThan(0.85);
});
