const PHASE_MS = 5000;
const WHOLE_TURNS = 5;

/**
 * The wheel's position, in segments. It turns slowly while the back end draws the prize, then fast until it stops in the
 * middle of the prize's segment.
 */
export class Spin {
  readonly segments: number;
  position = 0;
  private time = 0;
  private start = 0;
  private target: number | undefined;

  constructor(segments: number) {
    this.segments = Math.max(1, segments);
  }

  /** The prize's segment, counted from 1. */
  stopAt(segment: number) {
    this.start = this.position;
    this.time = 0;
    this.target = WHOLE_TURNS * this.segments + segment - 0.5;
  }

  /** Turns the wheel further. Returns whether it has stopped at its prize. */
  step(elapsed: number): boolean {
    this.time = Math.min(PHASE_MS, this.time + elapsed);
    const progress = this.time / PHASE_MS;
    if (this.target === undefined) this.position = progress;
    else if (progress === 1) this.position = this.target;
    else this.position = this.start + (this.target - this.start) * (1 - 2 ** (-10 * progress));
    return this.target !== undefined && progress === 1;
  }

  /** Degrees, clockwise. */
  get angle() {
    return (this.position * 360) / this.segments;
  }
}
