import { useState } from 'react';
import { CommonOverlay } from '@/ui';
import { RecommentRouletteModal, type RouletteProps } from './RecommentRouletteModal';

/** The wheel over a screen. A press beside it declines, unless it turns. */
export function RouletteOverlay(props: RouletteProps) {
  const [isLocked, setIsLocked] = useState(false);
  return (
    <CommonOverlay
      isVisible
      onBackdropPress={isLocked ? undefined : () => props.onDismiss('declined')}
      label={props.messageText}
    >
      <RecommentRouletteModal {...props} onLock={setIsLocked} />
    </CommonOverlay>
  );
}
