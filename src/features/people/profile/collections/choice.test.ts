import { expect, it } from 'vitest';
import type { CollectionWithCompletion } from '@/api/collections';
import { candidatesBeside, objectionTo } from './choice';

const collection = (id: number, activated = true) =>
  ({ id, activated, orderIndex: 10 - id }) as CollectionWithCompletion;

it('offers completed collections first, and lets players show at most five, all completed', () => {
  const all = [collection(1, false), collection(2), collection(3), collection(4, false), collection(5)];
  expect(candidatesBeside([{ id: 5 }], all).map(({ id }) => id)).toEqual([3, 2, 4, 1]);
  const five = [1, 2, 3, 4, 5];
  expect(objectionTo(collection(6), five.slice(1))).toBeUndefined();
  expect(objectionTo(collection(6), five)).toBe('MaxDisplayedCollectionMessage');
  expect(objectionTo(collection(6, false), five)).toBe('NotActivatedCollectionMessage');
});
