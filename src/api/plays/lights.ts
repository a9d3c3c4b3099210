import { TrafficLight } from './records';

interface Run {
  startedAt: number;
  /** The light in each second of the run. */
  lightList: readonly TrafficLight[];
}

const SECOND = 1000;

/** The light that is on, and how many of the `timeover` seconds are left: red lights use up none. */
export function lightsAt({ startedAt, lightList }: Run, timeover: number, now: number) {
  const second = Math.max(0, Math.floor((now - startedAt) / SECOND));
  const counted = lightList.slice(0, second).filter((light) => light !== TrafficLight.Red).length;
  return { light: lightList[second], remaining: timeover - counted };
}

/** How long players could walk so far, in milliseconds: the time without red lights. */
export function walkingTime({ startedAt, lightList }: Run, now: number): number {
  const time = Math.max(0, now - startedAt);
  const red = lightList.reduce(
    (sum, light, at) =>
      light === TrafficLight.Red ? sum + Math.max(0, Math.min(SECOND, time - at * SECOND)) : sum,
    0,
  );
  return time - red;
}
