import { useState } from 'react';
import { live } from '@/platform/live';
import { useCountdown } from '@/ui/clock';

const RESEND_PAUSE_MS = 60_000;

/** The seconds until a new code may be asked for; at 0 it may. */
export function useResendPause() {
  const [end, setEnd] = useState<number | null>(null);
  const seconds = useCountdown(end) ?? 0;
  return { seconds, restart: () => setEnd(live.now() + RESEND_PAUSE_MS), stop: () => setEnd(null) };
}
