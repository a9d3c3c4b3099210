import { useRef } from 'react';
import { tellThatItFollows, untilAnswered } from '@/api/untilAnswered';
import { useBusy } from '../helpers/useBusy';

interface Paid<Reply> {
  /** The same key is the same payment: hand it on. */
  ask: (requestKey: string) => Promise<Reply>;
  onReply: (reply: Reply) => unknown;
  onFailure: (error: unknown) => void;
  /** The control is free again: after the reply, a failure, or when the line is cut. */
  onEnd?: () => void;
}

/**
 * Whether a payment is under way, and what a press does that costs or pays something. When the line is cut, the player can go
 * on; until the answer has come, a further press pays nothing and says that it follows.
 */
export function usePaidPress() {
  const [isBusy, run] = useBusy();
  const isAwaited = useRef(false);
  const pay = <Reply>({ ask, onReply, onFailure, onEnd }: Paid<Reply>) => {
    if (isAwaited.current) return tellThatItFollows();
    const step = async (requestKey: string) => {
      const reply = await ask(requestKey);
      isAwaited.current = false;
      await onReply(reply);
    };
    const fail = (error: unknown) => {
      isAwaited.current = false;
      onFailure(error);
    };
    const wait = () => {
      isAwaited.current = true;
      tellThatItFollows();
    };
    void run(async () => {
      await untilAnswered(step, fail, wait);
      onEnd?.();
    });
  };
  return [isBusy, pay] as const;
}
