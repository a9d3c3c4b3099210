import { useEffect, useState, type DependencyList } from 'react';
import { createLoader, unloaded, type LoaderState } from './createLoader';

export interface PageData<Data> extends LoaderState<Data> {
  /** Asks anew; what is there stays in sight meanwhile. */
  reload: () => Promise<void>;
  /** Shows at once what the player changed. */
  setData: (update: (data: Data) => Data) => void;
}

/**
 * What a page shows, loaded at its opening and again when a dependency changes. A refusal is no failure by itself:
 * `load` throws when its reply is of no use. `PageContent` draws all the states.
 */
export function usePageData<Data>(
  load: () => Promise<Data>,
  dependencies: DependencyList = [],
): PageData<Data> {
  const [state, setState] = useState<LoaderState<Data>>(unloaded);
  const [{ open, close, reload, setData }] = useState(() => createLoader(setState));
  useEffect(() => {
    open(load);
    return close;
    // The caller names what a load depends on.
    // eslint-disable-next-line react/exhaustive-deps
  }, [open, close, ...dependencies]);
  return { ...state, reload, setData };
}
