/** Does it again and again, never twice at once. Answers how to stop. */
export function repeat(every: number, action: () => Promise<void>): () => void {
  let isBusy = false;
  const timer = setInterval(() => {
    if (isBusy) return;
    isBusy = true;
    action()
      .catch((error: unknown) => console.error('a resident stumbled', error))
      .finally(() => (isBusy = false));
  }, every);
  return () => clearInterval(timer);
}
