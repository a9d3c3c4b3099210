import { useEffect, useState, type DependencyList } from 'react';
import { createLoader, firstState, type LoaderState } from './createLoader';

export interface PageData<Data> extends LoaderState<Data> {
  /** Asks anew; what is there stays in sight meanwhile. */
  reload: () => Promise<void>;
  /** For what the player has changed, when the back end has answered. What is on its way by then is asked for anew. */
  setData: (update: (data: Data) => Data) => void;
}

/**
 * What a page shows, loaded at its opening and again when a dependency changes. A refusal is no failure by itself:
 * `load` throws when its reply is of no use. `PageContent` draws all the states.
 *
 * With `keptAs`, a name of its own, the page opens with what it showed last while it asks anew, and the same answer draws
 * nothing. For plain records that do no harm when they are a moment old: never a purse or a prize to be taken.
 */
export function usePageData<Data>(
  load: () => Promise<Data>,
  dependencies: DependencyList = [],
  keptAs?: string,
): PageData<Data> {
  const [state, setState] = useState(() => firstState<Data>(keptAs));
  const [{ open, close, reload, setData }] = useState(() => createLoader(setState, state));
  useEffect(() => {
    open(load, keptAs);
    return close;
    // The caller names what a load depends on.
    // eslint-disable-next-line react/exhaustive-deps
  }, [open, close, keptAs, ...dependencies]);
  return { ...state, reload, setData };
}
