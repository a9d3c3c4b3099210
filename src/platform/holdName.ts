/**
 * Holds a name for as long as this page is open or until it is released, so that the browser's other tabs know of it. Where
 * there are no locks, as on phones, there is no other tab or no way to tell.
 */
export function holdName(name: string): () => void {
  let release = () => {};
  const isOver = new Promise<void>((resolve) => (release = resolve));
  void locks()?.request(name, () => isOver);
  return release;
}

/** Whether this tab or another holds it now. */
export const isNameHeld = async (name: string): Promise<boolean> =>
  !!(await locks()?.query())?.held?.some((lock) => lock.name === name);

const locks = () => (globalThis.navigator as Partial<Navigator> | undefined)?.locks;
