import { startTransition, useEffect, useState } from 'react';
import { accepted, Refusal } from '@/api/accepted';
import { IMAGE_CDN_URL } from '@/api/config';
import { KujiAPI } from '@/api/kuji';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { refreshBelongings } from '@/session';
import { useSound } from '@/ui';
import { showUnexpectedErrorAlert } from '@/ui/page';
import { ReelPlay } from '@/ui/reels';
import type { Draw } from './Halves';

async function draw(): Promise<Draw> {
  const { drawItemV2Result } = await accepted(KujiAPI.postDrawItemV2({ event: 'thirdAnniversary' }));
  if (!drawItemV2Result) throw new Error('The compact drew nothing');
  refreshBelongings();
  return drawItemV2Result;
}

/** One draw for one key. `onFailure` leads out: there will be no prize. */
export function useKeyPlay(onFailure: () => void) {
  const stopSound = useSound(`${IMAGE_CDN_URL}/music/stop_sound.mp3`);
  const [play] = useState<ReelPlay<Draw>>(
    () =>
      new ReelPlay({
        revealAfterMs: 1300,
        onStop: (_half, isByHand) => isByHand && stopSound.play(),
        onFailure(error) {
          console.log('The compact gave nothing:', error);
          // The key may be gone all the same, and its prize on the shelf.
          refreshBelongings();
          if (!(error instanceof Refusal)) return showUnexpectedErrorAlert(onFailure);
          // Most likely another device has spent the key, or the party is over.
          alert(i18n.t('KeyRefused'), undefined, [{ text: i18n.t('Confirm'), onPress: onFailure }]);
        },
      }),
  );
  useEffect(
    () => () => {
      play.close();
      // Left in the middle: what was paid and won is the player's all the same.
      if (play.get().step !== 'ready') refreshBelongings();
    },
    [play],
  );
  const [state, setState] = useState(play.get);
  // The half that a press has stopped is seen before everything else is drawn anew.
  useEffect(() => play.subscribe(() => startTransition(() => setState(play.get()))), [play]);
  const start = () => {
    if (!play.start(draw)) return false;
    play.startClock();
    return true;
  };
  return { play, state, start };
}
