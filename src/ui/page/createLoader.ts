import { Refusal } from '@/api/accepted';
import { PARTY_OVER } from '@/api/records';

export interface LoaderState<Data> {
  /** Undefined until it has come for the first time. */
  data: Data | undefined;
  isLoading: boolean;
  /** The last try failed; `data` may still hold what came before. */
  hasFailed: boolean;
  /** It failed because a party has ended: no other try will help. */
  isOver: boolean;
}

export const unloaded = {
  data: undefined,
  isLoading: true,
  hasFailed: false,
  isOver: false,
} satisfies LoaderState<unknown>;

/** Loads one thing, again and again: only the answer to the latest question counts. */
export function createLoader<Data>(onChange: (state: LoaderState<Data>) => void) {
  let state: LoaderState<Data> = unloaded;
  let load: (() => Promise<Data>) | undefined;
  let generation = 0;

  const change = (next: Partial<LoaderState<Data>>) => {
    state = { ...state, ...next };
    onChange(state);
  };

  async function reload() {
    if (!load) return;
    const asked = ++generation;
    if (!state.isLoading) change({ isLoading: true });
    try {
      const data = await load();
      if (asked === generation) change({ data, isLoading: false, hasFailed: false, isOver: false });
    } catch (error) {
      if (asked !== generation) return;
      console.log('A page did not load:', error);
      const isOver = error instanceof Refusal && error.statusCode === PARTY_OVER;
      change({ isLoading: false, hasFailed: true, isOver });
    }
  }

  return {
    /** Loads something else: what came before says nothing about it. */
    open: (next: () => Promise<Data>) => {
      load = next;
      if (state !== unloaded) change(unloaded);
      void reload();
    },
    close: () => {
      generation++;
    },
    reload,
    setData: (update: (data: Data) => Data) => {
      if (state.data !== undefined) change({ data: update(state.data) });
    },
  };
}
