import { useEffect, useEffectEvent } from 'react';
import { useGoBack } from '@/session';
import { EventFrame } from '@/ui/event';
import { showUnexpectedErrorAlert } from '@/ui/page';

/** Shown when a screen for a capsule machine was opened without one, as by a wrong link: tells of an error and leads back. */
export function NoMachine() {
  const goBack = useGoBack();
  const leave = useEffectEvent(() => goBack());
  useEffect(() => showUnexpectedErrorAlert(() => leave()), []);
  return <EventFrame />;
}
