import type { OxSide, QuizWaitTime } from '../../../src/api/quiz/records.ts';
import type { QuizQuestion } from '../../content/index.ts';

/** The share of questions that a resident answers correctly. */
const KNOWS: Readonly<Record<QuizQuestion['level'], number>> = { easy: 0.92, medium: 0.78, hard: 0.6 };
const CHANGES_MIND = 0.25;
/** The latest choice, in milliseconds before the countdown ends. */
const LAST_MOMENT = 400;

interface Step {
  side: OxSide;
  /** In milliseconds from the moment at which the question's topic appears. */
  at: number;
}

export const otherSide = (side: OxSide): OxSide => (side === 'O' ? 'X' : 'O');

/** When a resident goes to which side at a question. Some first go to the other side, and then change their minds. */
export function planAnswer({ line, level }: QuizQuestion, times: QuizWaitTime, random: () => number): Step[] {
  // A question's line begins with its answer.
  const [correct] = line;
  const side = random() < KNOWS[level] ? correct : otherSide(correct);
  // When the question itself appears: after its topic.
  const shown = times.topicTime * 1000;
  const toThink = (times.noCountDownTime + times.countDownTime) * 1000 - LAST_MOMENT;
  // Most residents choose early, some at the last moment.
  const at = shown + 500 + random() ** 1.6 * (toThink - 500);
  if (random() >= CHANGES_MIND) return [{ side, at }];
  return [
    { side: otherSide(side), at: shown + (at - shown) * 0.4 },
    { side, at },
  ];
}
