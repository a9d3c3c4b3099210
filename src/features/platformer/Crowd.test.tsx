import { expect, it, vi } from 'vitest';
import { floorUnder, newWalk } from '@/api/plays/protocol';
import { Crowd } from './Crowd';

vi.mock('@/platform/documents', () => ({ documents: { set: async () => {} } }));

it('puts whoever comes beside those who stand at the start, and never off its ledge', () => {
  const ledges = [{ x: 500, y: 120, width: 300 }];
  for (let run = 0; run < 30; run += 1) {
    const crowd = new Crowd(12, { uid: 7, username: 'mia' });
    crowd.setGround({ ledges, farthest: 1880 });
    crowd.place({ x: 590, y: 120 });
    crowd.stepAside();
    expect(crowd.own.walk.x).toBe(590);
    crowd.figureOf(3).receive({ ...newWalk(590, 120), jumpState: 'stop' });
    crowd.stepAside();
    expect(Math.abs(crowd.own.walk.x - 590)).toBeGreaterThan(40);
    expect(floorUnder(ledges, crowd.own.walk)).toBe(120);
  }
});
