import type { KujiPrize, MachinePrize } from '@/api/kuji/records';
import { openAvatarPicker } from '@/session';
import { RewardReveal } from './RewardReveal';

interface PrizeRevealProps {
  prize: KujiPrize | MachinePrize;
  /** By default "You won …!" */
  text?: string;
  sound?: string;
  /** Called when the player presses "Confirm": must remove this component. */
  onClose: () => void;
  /**
   * Called after `onClose`, for example to offer a promotion. True if that has opened a screen: then neither the avatar picker
   * nor `onNext` follows.
   */
  offer?: () => Promise<boolean>;
  /** Called last, for example to go back. If an avatar was won, its picker opens instead, which then leads home. */
  onNext?: () => void;
}

/**
 * Shows the prize that a board, a machine or a game has given. While the player is on another screen, it waits for their return.
 */
export function PrizeReveal({ prize, text, sound, onClose, offer, onNext }: PrizeRevealProps) {
  const type = prize.type === 'coin' ? 'pop' : prize.type;
  const goOn = () => {
    if (type === 'avatar') openAvatarPicker({ goHome: true });
    else onNext?.();
  };
  const handleClose = () => {
    onClose();
    if (!offer) return goOn();
    void offer().then((hasOpened) => hasOpened || goOn());
  };
  return <RewardReveal reward={{ ...prize, type }} text={text} sound={sound} onClose={handleClose} />;
}
