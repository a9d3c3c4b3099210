import { useCallback, useEffect, useState, type DependencyList } from 'react';

/** May resolve to a cleanup, which is called before the next run or when the component unmounts. */
export type AsyncEffect = () => Promise<void | (() => void)>;

/**
 * Calls `run` after the first render and after every change of the dependencies; returns the last failure and a function
 * that clears it. If the component unmounts or a dependency changes while `run` is pending, the cleanup that this run resolves
 * to is never called. Set up listeners in `useEffect` instead: here, they might never be removed.
 */
export function useAsync(
  run: AsyncEffect,
  dependencies: DependencyList = [],
): readonly [error: unknown, clearError: () => void] {
  const [error, setError] = useState<unknown>();
  const clearError = useCallback(() => setError(undefined), []);
  useEffect(() => {
    let isCurrent = true;
    let cleanUp: void | (() => void);
    run().then(
      (result) => {
        if (isCurrent) cleanUp = result;
      },
      (reason: unknown) => setError(() => reason),
    );
    return () => {
      isCurrent = false;
      cleanUp?.();
    };
    // The caller names what a run depends on.
    // eslint-disable-next-line react/exhaustive-deps
  }, dependencies);
  return [error, clearError];
}
