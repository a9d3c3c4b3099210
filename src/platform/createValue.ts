import { createListeners } from './createListeners';
import type { Unsubscribe } from './Unsubscribe';

/** One value that lives outside the screens; screens read it with `useValue`. */
export interface ObservableValue<Value> {
  get: () => Value;
  set: (value: Value) => void;
  subscribe: (listener: () => void) => Unsubscribe;
}

export function createValue<Value>(initial: Value): ObservableValue<Value> {
  const listeners = createListeners<[]>();
  let current = initial;
  return {
    get: () => current,
    set(value) {
      current = value;
      listeners.tell();
    },
    subscribe: listeners.add,
  };
}
