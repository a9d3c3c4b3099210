import { runDue } from '../setLooseTimeout';

/** Calls `step` before every drawn frame with the milliseconds since the last one (0 at first) until stopped. */
export function startFrameLoop(step: (elapsed: number, now: number) => void): () => void {
  let last: number | undefined;
  let request = requestAnimationFrame(function run(now) {
    const elapsed = last === undefined ? 0 : now - last;
    last = now;
    // Asked for first, so that a step that stops the loop also cancels this request.
    request = requestAnimationFrame(run);
    step(elapsed, now);
    // A `setLooseTimeout` that is due may remove a closed screen: otherwise the browser computes its styles in each of these
    // frames.
    runDue();
  });
  return () => cancelAnimationFrame(request);
}
