import { useEffect, useState } from 'react';

/** The latest value that has stayed unchanged for `delay` milliseconds; the first value is returned at once. */
export function useDebounce<T>({ value, delay }: { value: T; delay: number }): T {
  const [settled, setSettled] = useState(() => value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return settled;
}
