import { useEffect, useState } from 'react';
import { MoleGameAPI, type MoleGameInfo, type StartOfMoleGame } from '@/api/moleGame';
import { accepted, Refusal } from '@/api/accepted';
import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { askUntilAnswered, tellThatItFollows } from '@/api/untilAnswered';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { getUserInfo, navigate } from '@/session';
import { useGameLoop } from '@/ui/game';
import { useReturn } from '@/ui/page';
import { MoleRun, type MoleTotals } from './MoleRun';

export interface MolePlay extends StartOfMoleGame {
  moleGameInfo: MoleGameInfo;
}

/** Tells how a round ended. Nothing when the player need not wait for the answer, or there will be none. */
async function pay(moleGamePlayId: number, totals: MoleTotals, leave: () => void) {
  let hasLeft = false;
  const goAhead = () => {
    hasLeft = true;
    tellThatItFollows();
    leave();
  };
  const end = { moleGamePlayId, ...totals };
  try {
    const { moleGameResult } = await accepted(
      askUntilAnswered((requestKey) => MoleGameAPI.endMoleGame(end, requestKey), goAhead),
    );
    getUserInfo().catch((error: unknown) => console.log('The balance was not refreshed:', error));
    return hasLeft ? undefined : moleGameResult;
  } catch (error) {
    if (error instanceof Refusal) alert(i18n.t('MoleGameEndMessage'));
    else showUnknownErrorAlert(error);
    if (!hasLeft) leave();
  }
}

/** The round for as long as it is shown. `leave` leads to the lobby, over whatever lies above it. */
export function useMoleRun(
  { moleGameInfo, moleGamePlay, isPoppingTime }: MolePlay,
  leave: () => void,
): MoleRun {
  const [run] = useState(() => {
    const created: MoleRun = new MoleRun(moleGameInfo, {
      isPoppingTime,
      openBonus: () =>
        navigate('MoleGamePoppingTime', { moleGameInfo, onEndPoppingTime: () => void created.end() }),
      pay: (totals) => pay(moleGamePlay.id, totals, leave),
    });
    return created;
  });
  useGameLoop(true, (dt) => run.step(dt));
  // Whoever has left the pumpkin unburst is paid all the same.
  useReturn(() => run.phase.get().name === 'bonus' && run.end());
  useEffect(() => () => run.clock.clear(), [run]);
  return run;
}
