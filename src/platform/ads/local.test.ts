import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Ad, AdEvents } from './contract';
import { createLocalAd } from './local';
import { shownAd } from './shownAd';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  shownAd.set(null);
  vi.useRealTimers();
});

const NAMES = ['loaded', 'opened', 'paid', 'earned', 'closed', 'error'] as const;

function listen(ad: Ad) {
  const heard: string[] = [];
  for (const name of NAMES) ad.addAdEventListener(name, () => heard.push(name));
  return heard;
}

/** The listeners in `own` are given to `show` and hear only that showing of the ad; those of `listen` hear every one. */
function collect() {
  const heard: string[] = [];
  const own: Partial<AdEvents> = {};
  for (const name of NAMES) own[name] = () => heard.push(name);
  return { heard, own };
}

/** Closes the ad as `AdPlayer` does. */
function close(isWatched: boolean) {
  const ad = shownAd.get();
  shownAd.set(null);
  ad?.onClose(isWatched);
}

it.each([
  ['rewarded', true, ['loaded', 'opened', 'paid', 'earned', 'closed']],
  ['rewarded', false, ['loaded', 'opened', 'paid', 'closed']],
  ['interstitial', true, ['loaded', 'opened', 'paid', 'closed']],
] as const)('ad type %s, watched to the end: %s, sends the events %j', async (kind, isWatched, events) => {
  const ad = createLocalAd(kind, 'unit', 'play');
  const heard = listen(ad);
  ad.load();
  vi.runAllTimers();
  expect(ad.loaded).toBe(true);
  await ad.show();
  expect(ad.loaded).toBe(false);
  close(isWatched);
  expect(heard).toEqual(events);
});

it('sends the events of an ad only to the screen that showed it', async () => {
  const ad = createLocalAd('rewarded', 'unit', 'play');
  const [lobby, game] = [collect(), collect()];
  for (const { own } of [lobby, game]) {
    ad.load();
    vi.runAllTimers();
    await ad.show(own);
    // The other screen closes meanwhile and removes its listeners.
    ad.removeAllListeners();
    close(true);
  }
  expect(lobby.heard).toEqual(['opened', 'paid', 'earned', 'closed']);
  expect(game.heard).toEqual(['opened', 'paid', 'earned', 'closed']);
});

it('refuses to show an ad that is not loaded', async () => {
  const ad = createLocalAd('rewarded', 'unit', 'none');
  const heard = listen(ad);
  await expect(ad.show()).rejects.toThrow('no ad loaded');
  ad.load();
  vi.runAllTimers();
  expect(ad.loaded).toBe(false);
  expect(heard).toEqual(['error']);
});

it('counts an instant ad as watched only after `show` has resolved', async () => {
  const ad = createLocalAd('rewarded', 'unit', 'instant');
  const { heard, own } = collect();
  ad.load();
  await ad.show(own);
  expect(heard).toEqual(['opened', 'paid']);
  vi.runAllTimers();
  expect(heard).toEqual(['opened', 'paid', 'earned', 'closed']);
});
