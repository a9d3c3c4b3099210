import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { accepted } from '@/api/accepted';
import { createRequestKey } from '@/api/BaseAPI';
import { MoleGameAPI } from '@/api/moleGame';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { usePageData } from '@/ui/page';
import type { MolePlay } from '../play/useMoleRun';
import { preloadRound } from '../play/preloadRound';

/**
 * Of a play that has not begun yet, because its answer got lost or the player has left meanwhile. The next press gets
 * that play: it counts already.
 */
const unopened: { key?: string } = {};

const NO_PLAY = 400;

async function load() {
  const { moleGameInfo } = await accepted(MoleGameAPI.getMoleGameInfo());
  void preloadRound(moleGameInfo);
  return moleGameInfo;
}

/** What the lobby knows and does. */
export function useMoleLobby(onStarted: (play: MolePlay) => void) {
  const page = usePageData(load);
  const navigation = useNavigation();
  const [isStarting, setIsStarting] = useState(false);
  const start = async () => {
    const moleGameInfo = page.data;
    if (!moleGameInfo) return;
    const key = (unopened.key ??= createRequestKey());
    setIsStarting(true);
    const reply = await MoleGameAPI.startMoleGame(undefined, key).finally(() => setIsStarting(false));
    if (!navigation.isFocused()) return;
    unopened.key = undefined;
    if (reply.statusCode === NO_PLAY) {
      alert(i18n.t('MoleGameEndMessage'));
      return page.reload();
    }
    const { moleGamePlay, isPoppingTime } = await accepted(reply);
    onStarted({ moleGameInfo, moleGamePlay, isPoppingTime });
  };
  return { page, start, isStarting };
}
