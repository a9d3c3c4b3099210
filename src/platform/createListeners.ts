import type { Unsubscribe } from './Unsubscribe';

export interface Listeners<Arguments extends unknown[]> {
  add: (listener: (...args: Arguments) => void) => Unsubscribe;
  tell: (...args: Arguments) => void;
  clear: () => void;
  hasAny: () => boolean;
}

export function createListeners<Arguments extends unknown[]>(): Listeners<Arguments> {
  const entries = new Set<{ listener: (...args: Arguments) => void }>();
  return {
    add(listener) {
      const entry = { listener };
      entries.add(entry);
      return () => entries.delete(entry);
    },
    tell(...args) {
      // A copy of the list: if a listener removes others meanwhile, they still hear this event.
      const hearing = [...entries];
      for (const { listener } of hearing) listener(...args);
    },
    clear: () => entries.clear(),
    hasAny: () => entries.size > 0,
  };
}
