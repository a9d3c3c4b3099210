import { createValue } from '@/platform/createValue';

/** What players say in a room: each one's latest words, by their number, until they fade. */
export class SpokenWords {
  private readonly latest = createValue<Readonly<Record<number, string>>>({});
  readonly get = this.latest.get;
  readonly subscribe = this.latest.subscribe;
  private readonly timers = new Map<number, ReturnType<typeof setTimeout>>();

  constructor(private readonly shownFor: number) {}

  say(uid: number, text: string): void {
    clearTimeout(this.timers.get(uid));
    this.latest.set({ ...this.latest.get(), [uid]: text });
    this.timers.set(
      uid,
      setTimeout(() => {
        const { [uid]: _said, ...rest } = this.latest.get();
        this.latest.set(rest);
      }, this.shownFor),
    );
  }

  forget(): void {
    for (const timer of this.timers.values()) clearTimeout(timer);
  }
}
