import { useEffect, useState } from 'react';
import { auth } from '@/session';
import { Stage } from './Stage';

/** Who stands where, for as long as the screen is open. */
export function useStage(roomId: number): Stage {
  const [stage] = useState(() => new Stage(roomId, auth.getState().userInfo));
  useEffect(() => {
    stage.enter();
    return () => stage.leave();
  }, [stage]);
  return stage;
}
