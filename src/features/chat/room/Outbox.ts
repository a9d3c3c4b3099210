import { DocumentError } from '@/platform/documents/contract';
import { keepTrying } from '@/platform/keepTrying';
import type { ShownMessage } from './messageList';

const FIRST_PAUSE_MS = 500;

/** Another try may work: the connection is lost, or too many wrote at the same moment. */
const isPassing = (error: unknown) =>
  error instanceof DocumentError && (error.code === 'unavailable' || error.code === 'aborted');

/** Somebody else has signed in: their connection does not carry what the last player wrote. */
const isSignedOut = (error: unknown) => error instanceof DocumentError && error.code === 'cancelled';

/** Sends one message after another, so that all arrive in the order in which they were written. */
export class Outbox {
  private last: Promise<unknown> = Promise.resolve();

  constructor(
    /** Safe to repeat: a message is stored once under its id. */
    private readonly post: (message: ShownMessage) => Promise<void>,
    private readonly onChange: (message: ShownMessage) => void,
  ) {}

  send(message: ShownMessage): void {
    const sending: ShownMessage = { ...message, status: 'sending', isWaiting: false };
    this.onChange(sending);
    this.last = this.last.then(() => this.carry(sending));
  }

  private async carry(message: ShownMessage): Promise<void> {
    const step = async () => {
      try {
        await this.post(message);
        this.onChange({ ...message, status: 'created' });
      } catch (error) {
        if (isPassing(error)) throw error;
        console.log('A message was not sent:', error);
        if (!isSignedOut(error)) this.onChange({ ...message, status: 'fail' });
      }
    };
    const handleFailure = () => this.onChange({ ...message, isWaiting: true });
    await keepTrying(step, { firstPause: FIRST_PAUSE_MS, onFailure: handleFailure }).done;
  }
}
