import { useEffect, useRef } from 'react';
import { afterCorrection } from './afterCorrection';

/** `afterCorrection` for a `send` that reads React's state: only the `send` of the next drawing knows the corrected word. */
export function useAfterCorrection(send: () => void) {
  const latest = useRef(send);
  useEffect(() => {
    latest.current = send;
  });
  return () => afterCorrection(() => latest.current());
}
