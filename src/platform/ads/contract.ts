import type { Unsubscribe } from '../Unsubscribe';

export type AdKind = 'rewarded' | 'interstitial';

export interface AdRevenue {
  value: number;
  currency?: string;
}

/** In the order in which one showing sends them: loaded, opened, paid, earned (rewarded ads only), closed. */
export interface AdEvents {
  loaded: () => void;
  opened: () => void;
  paid: (revenue: AdRevenue) => void;
  earned: () => void;
  closed: () => void;
  clicked: () => void;
  error: (error: Error) => void;
}

export interface Ad {
  readonly adUnitId: string;
  /** True from a finished load until the ad is shown. */
  readonly loaded: boolean;
  /** Does nothing while the ad is loading or loaded. */
  load(): void;
  /**
   * Settles when the ad is on screen; rejects when none is loaded. The listeners in `own` hear only this showing, so that no
   * screen gives a reward for an ad that another screen has shown.
   */
  show(own?: Partial<AdEvents>): Promise<void>;
  /** The listener hears every showing of this ad, whichever screen asked for it. */
  addAdEventListener<Name extends keyof AdEvents>(name: Name, listener: AdEvents[Name]): Unsubscribe;
  /** Removes what `addAdEventListener` added; the listeners that were passed to `show` stay. */
  removeAllListeners(): void;
}

export interface Ads {
  /** Once at start, before the first load. */
  initialize(): Promise<void>;
  createAd(kind: AdKind, adUnitId: string): Ad;
}
