import { expect, it } from 'vitest';
import type { Stair } from '../rules/Stair';
import { StairViews } from './StairViews';

it('takes away at once what lay on a stair that is replaced in sight', () => {
  const views = new StairViews();
  const spikes = () => views.pools.spike.sprites.get().filter((sprite) => sprite.get().opacity > 0);
  const spiky: Stair = { id: 1, row: 2, column: 0, type: 'Spiky' };
  views.show([spiky]);
  expect(spikes()).toHaveLength(1);
  views.show([{ ...spiky, type: 'Common' }]);
  expect(spikes()).toHaveLength(0);
});
