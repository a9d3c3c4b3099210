import { anyOf } from '../../content/chances.ts';
import type { OxSide } from '../../../src/api/quiz/records.ts';

/** `fallen`: the resident's answer was wrong, and they fell through the trapdoor onto soft balls. */
type Occasion = 'hello' | 'thinking' | 'right' | 'fallen';
type Line = string | ((side: OxSide) => string);

/** What residents say during a quiz. Their speech bubbles hold only fifteen letters. */
const lines: Readonly<Record<'KR' | 'US', Readonly<Record<Occasion, readonly Line[]>>>> = {
  KR: {
    hello: ['안녕하세요!', '같이 풀어요!', '두근두근', '저 퀴즈 좋아해요'],
    thinking: [
      '음… 뭐지?',
      '이건 알아!',
      '쉽다 쉬워',
      (side) => `${side} 같은데?`,
      (side) => `나는 ${side}!`,
    ],
    right: ['야호!', '맞았다!', '휴, 살았다', '역시!'],
    fallen: ['으악!', '아이고…', '여기 폭신해요', '다들 힘내요!'],
  },
  US: {
    hello: ['hi!', 'hello hello', "let's do this", 'so excited!'],
    thinking: ['hmm…', 'I know this!', 'easy!', (side) => `is it ${side}?`, (side) => `${side}, I think`],
    right: ['yes!', 'phew', 'knew it!', 'woohoo!'],
    fallen: ['nooo!', 'oh well', 'so soft here', 'go, go, go!'],
  },
};

export function smallTalk(
  region: 'KR' | 'US',
  occasion: Occasion,
  side: OxSide,
  random: () => number,
): string {
  const choice = lines[region][occasion];
  const line = anyOf(choice, random) ?? '';
  return typeof line === 'string' ? line : line(side);
}
