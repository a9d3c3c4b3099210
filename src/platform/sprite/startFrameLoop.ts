import { runDue } from '../setBatchedTimeout';
import { whileInFront } from './whileInFront';

/** Calls `step` before every drawn frame with the milliseconds since the last one (0 at first) until stopped. */
export function startFrameLoop(step: (elapsed: number, now: number) => void): () => void {
  let last: number | undefined;
  let request = 0;
  const run = (now: number) => {
    const elapsed = last === undefined ? 0 : now - last;
    last = now;
    // Asked for first, so that a step that stops the loop also cancels this request.
    request = requestAnimationFrame(run);
    step(elapsed, now);
    // Runs the `setBatchedTimeout` jobs that are due: this frame is drawn anyway, so they cost none of their own.
    runDue();
  };
  const rest = () => cancelAnimationFrame(request);
  const leave = whileInFront(() => (request = requestAnimationFrame(run)), rest);
  return () => {
    leave();
    rest();
  };
}
