import { createValue } from '@/platform/createValue';

/** What players say in a room: the latest words of each, by `uid`, until they disappear. */
export class SpokenWords {
  private readonly latest = createValue<Readonly<Record<number, string>>>({});
  readonly get = this.latest.get;
  readonly subscribe = this.latest.subscribe;
  private readonly timers = new Map<number, ReturnType<typeof setTimeout>>();

  constructor(private readonly bubble: { shownFor: number; longest: number }) {}

  /** Cuts the text: another player's app may send one so long that its bubble would cover the room. */
  say(uid: number, text = ''): void {
    clearTimeout(this.timers.get(uid));
    const words = text.replace(/\s+/g, ' ').trim().slice(0, this.bubble.longest);
    this.latest.set({ ...this.latest.get(), [uid]: words });
    this.timers.set(
      uid,
      setTimeout(() => {
        const { [uid]: _said, ...rest } = this.latest.get();
        this.latest.set(rest);
      }, this.bubble.shownFor),
    );
  }

  stopTimers(): void {
    for (const timer of this.timers.values()) clearTimeout(timer);
  }
}
