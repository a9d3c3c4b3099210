/** Runs only a few jobs at a time; the others wait in the order in which they came. */
export class Turns {
  private readonly queue: (() => void)[] = [];
  private busy = 0;

  constructor(private readonly atOnce: number) {}

  async take<Work>(work: () => Promise<Work>): Promise<Work> {
    if (this.busy >= this.atOnce) await new Promise<void>((resolve) => this.queue.push(resolve));
    else this.busy += 1;
    try {
      return await work();
    } finally {
      const next = this.queue.shift();
      if (next) next();
      else this.busy -= 1;
    }
  }
}
