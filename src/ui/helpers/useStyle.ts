import { useState, type DependencyList } from 'react';

/** Keeps the first style for the life of the element, or until a dependency changes. */
export function useStyle<T>(style: T, dependencies: DependencyList = []): T {
  const [kept, setKept] = useState({ style, dependencies });
  if (dependencies.every((dependency, i) => Object.is(dependency, kept.dependencies[i]))) return kept.style;
  setKept({ style, dependencies });
  return style;
}
