import { expect, it } from 'vitest';
import { rewardName } from './rewardName';

const picture = { imagePath: '', itemId: null };

it.each([
  [{ rewardType: 'POP', amount: 200, name: 'POP' }, '200 POP'],
  [{ rewardType: 'CUBE', amount: 1, name: 'Cube' }, '1 Cube'],
  [{ rewardType: 'ITEM', amount: 3, name: 'Wave Coin' }, '3 Wave Coins'],
  [{ rewardType: 'AVATAR', amount: 1, name: 'Piglet' }, 'Piglet'],
  // As back ends without names have it.
  [{ rewardType: 'ITEM', amount: 1 }, '1 COIN'],
  [{ rewardType: 'CUBE', amount: 5 }, '5 CUBE'],
] as const)('says what %j is', (reward, words) => expect(rewardName({ ...picture, ...reward })).toBe(words));
