import type { TextKey } from '@/i18n';

/** For how many milliseconds a message can be read. Messages that are not listed stay until the next `say`. */
export const MESSAGE_DURATION_MS: Partial<Record<TextKey | '', number>> = {
  TradeScreenSystemMessage1: 2000,
  TradeScreenSystemMessage3: 1000,
  RandomTradeItemOverflowMessage: 2000,
  TryAgainLater: 2000,
};
/** A message that has faded is removed a little later: the redraw could make the trade table stutter while it opens. */
const TIDIED_AFTER_MS = 500;

export interface SystemMessage<Message> {
  systemMessage: Message | '';
  /** Grows with each message: the same words may be said once more. */
  messageNumber: number;
}

/** What a table says to its player, one message at a time. */
export class SystemMessages<Message extends TextKey> {
  private number = 0;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly show: (said: SystemMessage<Message>) => void) {}

  /** '' ends the present message. */
  say(systemMessage: Message | ''): void {
    this.stop();
    this.number += 1;
    this.show({ systemMessage, messageNumber: this.number });
    const lasts = MESSAGE_DURATION_MS[systemMessage];
    if (lasts) this.timer = setTimeout(() => this.say(''), lasts + TIDIED_AFTER_MS);
  }

  stop(): void {
    clearTimeout(this.timer);
  }
}
