import { useCallback, useState } from 'react';

/** A boolean with its flip, set-false and set-true functions. */
export function useToggle(initial: boolean) {
  const [value, setValue] = useState(initial);
  const flip = useCallback(() => setValue((latest) => !latest), []);
  const setFalse = useCallback(() => setValue(false), []);
  const setTrue = useCallback(() => setValue(true), []);
  return [value, flip, setFalse, setTrue] as const;
}
