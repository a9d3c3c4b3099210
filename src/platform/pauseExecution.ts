/** Cannot be stopped: a screen that may close meanwhile has to check afterwards whether it is still open. */
export const pauseExecution = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
