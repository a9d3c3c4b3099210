import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { CapsulePlay } from './CapsulePlay';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function startPlay() {
  const onFailure = vi.fn();
  const answers: { give: (prize: string) => void; fail: (error: unknown) => void }[] = [];
  const ask = vi.fn((_coin: string) => new Promise<string>((give, fail) => answers.push({ give, fail })));
  const play = new CapsulePlay<string, string>({ onFailure });
  return { play, ask, answers, onFailure, step: () => play.get().step };
}

// `answerAt` counts from when the coin goes in, `revealedAt` from when the crank is turned.
it.each([
  { when: 'before the crank turns', answerAt: 0, revealedAt: 2000 },
  { when: 'long after the capsule fell', answerAt: 4000, revealedAt: 4500 },
])('reveals the prize if the answer comes $when', async ({ answerAt, revealedAt }) => {
  const { play, ask, answers, step } = startPlay();
  play.insert('wave', ask);
  if (answerAt === 0) answers[0]?.give('fox');
  await vi.advanceTimersByTimeAsync(1000);
  expect(play.turn()).toBe(true);
  if (answerAt > 0) {
    await vi.advanceTimersByTimeAsync(answerAt - 1000);
    expect(step()).toBe('dropped');
    answers[0]?.give('fox');
  }
  await vi.advanceTimersByTimeAsync(revealedAt - Math.max(0, answerAt - 1000) - 1);
  expect(step()).toBe('dropped');
  await vi.advanceTimersByTimeAsync(1);
  expect(play.get()).toMatchObject({ step: 'revealed', coin: 'wave', prize: 'fox' });
});

it('accepts only one coin and one turn of the crank for each prize', async () => {
  const { play, ask, answers, step } = startPlay();
  expect(play.turn()).toBe(false);
  expect(play.insert('wave', ask)).toBe(true);
  expect(play.insert('wave', ask)).toBe(false);
  expect(play.turn()).toBe(false);
  answers[0]?.give('fox');
  await vi.advanceTimersByTimeAsync(1000);
  play.turn();
  expect(play.turn()).toBe(false);
  play.reset();
  expect(step()).toBe('turned');
  await vi.advanceTimersByTimeAsync(2000);
  play.reset();
  expect(play.get()).toEqual({ step: 'empty', round: 1 });
  expect(play.insert('gold', ask)).toBe(true);
  expect(ask.mock.calls).toEqual([['wave'], ['gold']]);
});

it('stops when the request for the prize fails, and reports the failure once', async () => {
  const { play, ask, answers, onFailure, step } = startPlay();
  play.insert('wave', ask);
  answers[0]?.fail('refused');
  await vi.advanceTimersByTimeAsync(5000);
  expect(onFailure.mock.calls).toEqual([['refused']]);
  expect([step(), play.turn()]).toEqual(['inserted', false]);
});

it('reports no failure after its screen has closed', async () => {
  const { play, ask, answers, onFailure, step } = startPlay();
  play.insert('wave', ask);
  play.close();
  answers[0]?.fail('refused');
  await vi.advanceTimersByTimeAsync(5000);
  expect([step(), onFailure.mock.calls.length]).toEqual(['inserted', 0]);
});
