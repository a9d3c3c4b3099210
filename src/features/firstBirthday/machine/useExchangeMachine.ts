import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { accepted, Refusal } from '@/api/accepted';
import { KujiAPI, type KujiPrize } from '@/api/kuji';
import { tellFailure } from '@/api/tellFailure';
import { askUntilAnswered, tellThatItFollows } from '@/api/untilAnswered';
import { i18n } from '@/i18n';
import { haptics } from '@/platform/haptics';
import { recountItems, refreshBelongings, useGoBack } from '@/session';
import { useSound } from '@/ui';
import { ReelPlay } from '@/ui/reels';
import { birthdaySounds } from '../birthdayArt';

const KUJI = 3;
const SECOND_MS = 1125;

/** One play of the machine: a ticket, ten slow seconds, a present. */
export function useExchangeMachine() {
  const goBack = useGoBack();
  const stopSound = useSound(birthdaySounds.exchangeStop);
  /** The line was cut: the present comes for certain, but the player need not wait for it here. */
  const [isLate, setIsLate] = useState(false);
  const [play] = useState(
    () =>
      new ReelPlay<KujiPrize>({
        windows: 1,
        secondMs: SECOND_MS,
        onStop() {
          stopSound.play();
          haptics.trigger('impactHeavy');
        },
        onFailure(error) {
          tellFailure(error, i18n.t('BirthdayMachineFailed'));
          goBack();
        },
      }),
  );
  const state = useSyncExternalStore(play.subscribe, play.get, play.get);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      play.close();
    };
  }, [play]);

  const handleLost = () => {
    setIsLate(true);
    tellThatItFollows();
  };
  const draw = async () => {
    const ask = (requestKey: string) => KujiAPI.drawKujiItem({ kujiId: KUJI }, requestKey);
    try {
      const { drawKujiItem, statusCode } = await accepted(askUntilAnswered(ask, handleLost));
      if (!drawKujiItem) throw new Refusal(statusCode);
      // Money counts up when it is shown; of a player who has left it is shown nowhere.
      if (!isOpen.current) refreshBelongings();
      else void recountItems();
      return drawKujiItem;
    } catch (error) {
      refreshBelongings();
      throw error;
    } finally {
      setIsLate(false);
    }
  };
  const start = () => {
    if (play.start(draw)) play.startClock();
  };
  return {
    ...state,
    isLocked: state.step !== 'ready' && !isLate,
    start,
    stop: () => play.stop(0),
    reset: () => play.reset(),
    goBack,
  };
}
