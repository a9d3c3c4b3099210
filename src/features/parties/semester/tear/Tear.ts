/** The last of a ticket's pictures, counted from 0: its upper edge is torn off. */
export const TORN_FRAME = 8;

/** How far a finger has torn a ticket open, from 0 to `TORN_FRAME`. A finger that moves back to the left closes it again. */
export class Tear {
  /** In notches. It also counts beyond both ends: a finger that went too far has to come back before the edge moves again. */
  private distance = 0;
  private last?: number;

  /** `notch` is how far a finger moves for one picture. */
  constructor(private readonly notch: number) {}

  get frame(): number {
    return Math.max(0, Math.min(TORN_FRAME, this.distance));
  }

  /** Called when a finger touches the ticket: only its movement from there on tears. */
  hold(x: number): void {
    this.last = Math.floor(x / this.notch);
  }

  /** Returns true if the ticket has torn further. */
  move(x: number): boolean {
    const before = this.frame;
    const step = Math.floor(x / this.notch);
    this.distance += step - (this.last ?? step);
    this.last = step;
    return this.frame > before;
  }

  /** How near the next notch is, from 0 to 1: paper gives a little before it tears. */
  strainAt(x: number): number {
    return this.frame === this.distance && this.frame < TORN_FRAME ? (x / this.notch) % 1 : 0;
  }

  /** Tears one notch without a finger; false if the edge is off already. */
  tearOn(): boolean {
    if (this.frame === TORN_FRAME) return false;
    this.distance = this.frame + 1;
    return true;
  }
}
