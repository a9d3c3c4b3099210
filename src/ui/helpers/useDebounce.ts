import { useEffect, useState } from 'react';

/** The value once it has stayed unchanged for `delay` milliseconds; at first, the first one. */
export function useDebounce<T>({ value, delay }: { value: T; delay: number }): T {
  const [settled, setSettled] = useState(() => value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return settled;
}
