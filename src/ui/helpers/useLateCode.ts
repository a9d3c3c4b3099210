import { useEffect, useEffectEvent, useState } from 'react';

const LATER_MS = 2000;

/**
 * Code that the first sight of a screen does without: fetched when the screen stands, or at once when it is wanted. A
 * failure is told when somebody waits for it; the next time that it is wanted it is tried again.
 */
export function useLateCode<Code>(
  load: () => Promise<Code>,
  isWanted: boolean,
  onFailure?: (error: unknown) => void,
): Code | undefined {
  const [code, setCode] = useState<Code>();
  const fetch = useEffectEvent(() => {
    load().then(
      (come) => setCode(() => come),
      (error: unknown) => {
        console.log('A part of the screen could not be loaded:', error);
        if (isWanted) onFailure?.(error);
      },
    );
  });
  useEffect(() => {
    if (code) return;
    const timer = setTimeout(fetch, isWanted ? 0 : LATER_MS);
    return () => clearTimeout(timer);
  }, [code, isWanted]);
  return code;
}
