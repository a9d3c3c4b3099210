import { afterEach, expect, it, vi } from 'vitest';
import type { BannerKey } from '../../content/banners.ts';
import { openTestWorld } from '../../world/openTestWorld.ts';

const events = vi.hoisted(() => [] as BannerKey[]);
vi.mock('../openEvents.ts', () => ({ openEvents: events }));

let world: Awaited<ReturnType<typeof openTestWorld>>;
afterEach(() => world.close());

it('pays only for wheels that are offered, once a day, and still shows a spent one', async () => {
  world = await openTestWorld();
  const mia = await world.addPlayer('mia', 'KR');
  const spin = async (rouletteId: number) =>
    (await world.call('POST /users/reward/dailyEventRoulette', { rouletteId, segments: 8 }, mia)).body
      .statusCode;
  const eventWheel = async () => {
    const { body } = await world.call('GET /users/reward/dailyEventRoulette', { type: 2 }, mia);
    return [body.statusCode, body.rouletteId];
  };
  const checkIn = async () =>
    (await world.call('POST /firstAnniversary/attendanceUS', {}, mia)).body.statusCode;
  const [KOREAN, AMERICAN] = [21, 22];

  expect([await spin(KOREAN), await checkIn(), await eventWheel()]).toEqual([400, 400, [400, 0]]);
  events.push('firstAnniversary');
  expect(await eventWheel()).toEqual([200, KOREAN]);
  expect([await spin(AMERICAN), await spin(KOREAN), await spin(KOREAN)]).toEqual([400, 200, 400]);
  expect(await eventWheel()).toEqual([400, KOREAN]);
  expect(await checkIn()).toBe(201);
});
