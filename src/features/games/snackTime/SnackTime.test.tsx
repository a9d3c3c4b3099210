import { expect, it } from 'vitest';
import { getResourceByStep } from '@/api/snackTime/records';
import { i18n } from '@/i18n';
import { SnackTime, type SnackEvent } from './SnackTime';

it('finishes a dish after four bites, opens one pouch, and then serves a different dish', () => {
  const time = new SnackTime();
  const heard: SnackEvent[] = [];
  time.events.add((event) => void heard.push(event));
  const { food } = time.meal.get();
  const feed = (isAtMouth: boolean) => {
    time.take();
    time.letGo(isAtMouth);
  };

  feed(false);
  expect([time.meal.get().bites, time.dish.get()]).toEqual([0, 0]);
  for (let bite = 0; bite < 6; bite += 1) feed(true);
  expect(heard.filter((event) => event === 'bite')).toHaveLength(4);
  expect(heard.filter((event) => event === 'finish')).toHaveLength(1);
  time.choose(0);
  expect(time.meal.get().phase).toBe('eaten');
  time.clock.tick(1000);
  time.choose(1);
  time.choose(2);
  time.clock.tick(2500);
  expect(time.meal.get()).toMatchObject({ phase: 'won', pouch: 1 });

  time.serve();
  expect(time.meal.get()).toMatchObject({ phase: 'eating', bites: 0 });
  expect(time.meal.get().food).not.toBe(food);
});

it('says that the eater is hungry again when a new day begins', () => {
  const time = new SnackTime();
  const hungry = getResourceByStep(i18n.locale, 'step0');
  time.greet({ played: 6, limit: 6 });
  expect(hungry).not.toContain(time.saying.get());
  time.greet({ played: 0, limit: 6 });
  expect(hungry).toContain(time.saying.get());
});
