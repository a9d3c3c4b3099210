import { useEffect, useEffectEvent } from 'react';
import { useGoBack } from '@/session';
import { EventFrame } from '@/ui/event';
import { showUnexpectedErrorAlert } from '@/ui/page';

/** For a board that is no machine: says so and leads out. */
export function NoMachine() {
  const goBack = useGoBack();
  const leave = useEffectEvent(() => goBack());
  useEffect(() => showUnexpectedErrorAlert(() => leave()), []);
  return <EventFrame />;
}
