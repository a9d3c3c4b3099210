import { expect, it } from 'vitest';
import type { Stair } from '../rules/Stair';
import { StairViews } from './StairViews';

it('hides the spikes at once when a stair in sight is replaced by one without', () => {
  const views = new StairViews();
  const spikes = () => views.pools.spike.sprites.get().filter((sprite) => sprite.get().opacity > 0);
  const spiky: Stair = { id: 1, row: 2, column: 0, type: 'Spiky' };
  views.show([spiky]);
  expect(spikes()).toHaveLength(1);
  views.show([{ ...spiky, type: 'Common' }]);
  expect(spikes()).toHaveLength(0);
});
