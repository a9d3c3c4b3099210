import { createListeners } from '../listeners';
import { getParameter } from '../parameters';
import type { Ad, AdEvents, AdKind, Ads } from './contract';
import { showing } from './showing';

/**
 * `play` shows the ad, `instant` has watched it at once, `none` never has one to show. From `?ads=…` or the setting.
 */
export type AdMode = 'play' | 'instant' | 'none';

const LOADING_TIME = 400;
const REVENUE = { value: 0.01, currency: 'USD' };

export function readAdMode(): AdMode {
  const wanted = getParameter('ads') ?? process.env.EXPO_PUBLIC_ADS;
  return wanted === 'instant' || wanted === 'none' ? wanted : 'play';
}

type Listeners = { [Name in keyof AdEvents]: ReturnType<typeof createListeners<Parameters<AdEvents[Name]>>> };

export function createLocalAd(kind: AdKind, adUnitId: string, mode: AdMode): Ad {
  const shared: Listeners = {
    loaded: createListeners(),
    opened: createListeners(),
    paid: createListeners(),
    earned: createListeners(),
    closed: createListeners(),
    clicked: createListeners(),
    error: createListeners(),
  };
  let state: 'empty' | 'loading' | 'loaded' = 'empty';

  function finishLoading() {
    if (mode === 'none') {
      state = 'empty';
      shared.error.tell(new Error('no ad available'));
    } else {
      state = 'loaded';
      shared.loaded.tell();
    }
  }

  return {
    adUnitId,
    get loaded() {
      return state === 'loaded';
    },
    load() {
      if (state !== 'empty') return;
      state = 'loading';
      if (mode === 'instant') finishLoading();
      else setTimeout(finishLoading, LOADING_TIME);
    },
    async show(own = {}) {
      if (state !== 'loaded') throw new Error('no ad loaded');
      if (showing.get()) throw new Error('an ad is on screen');
      state = 'empty';
      const handleClose = (isWatched: boolean) => {
        if (isWatched && kind === 'rewarded') {
          own.earned?.();
          shared.earned.tell();
        }
        own.closed?.();
        shared.closed.tell();
      };
      if (mode === 'play') showing.set({ kind, onClose: handleClose });
      own.opened?.();
      shared.opened.tell();
      own.paid?.(REVENUE);
      shared.paid.tell(REVENUE);
      // After the caller has heard that the ad is on screen.
      if (mode === 'instant') setTimeout(() => handleClose(true));
    },
    addAdEventListener: (name, listener) => addTo(shared[name], listener),
    removeAllListeners: () => Object.values(shared).forEach((listeners) => listeners.clear()),
  };
}

function addTo<Name extends keyof AdEvents>(listeners: Listeners[Name], listener: AdEvents[Name]) {
  return (listeners as { add(listener: AdEvents[Name]): () => void }).add(listener);
}

export const ads: Ads = {
  initialize: async () => undefined,
  createAd: (kind, adUnitId) => createLocalAd(kind, adUnitId, readAdMode()),
};
