import { useEffect, useState } from 'react';

const RESEND_PAUSE_MS = 60_000;

/**
 * The seconds until a new code may be asked for; at 0 it may. Goes by the clock, not by counted ticks: players leave
 * the app to read the code, and timers stand still meanwhile.
 */
export function useCountDown() {
  const [end, setEnd] = useState(0);
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    if (end === 0) return;
    const timer = setInterval(() => {
      const left = Math.max(0, Math.round((end - Date.now()) / 1000));
      setSeconds(left);
      if (left === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);
  const run = (ms: number) => {
    setEnd(ms && Date.now() + ms);
    setSeconds(ms / 1000);
  };
  return { seconds, restart: () => run(RESEND_PAUSE_MS), stop: () => run(0) };
}
