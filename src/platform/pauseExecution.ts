/** Resolves after that time. It cannot be stopped: a screen that may close meanwhile checks that itself. */
export const pauseExecution = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
