import { pauseExecution } from '@/platform/pauseExecution';

/** The connection broke before the answer came: the back end may have done what was asked, or not. */
export class LostConnection extends Error {}

const PAUSES_MS = [300, 700, 1500, 3000];
const LONGEST_WAIT_MS = 8000;

/** Asks again after a lost connection, five times in all. Only for requests that count once however often they come. */
export async function sendUntilAnswered<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  for (const pause of PAUSES_MS) {
    try {
      return await orLost(send());
    } catch (error) {
      if (!(error instanceof LostConnection)) throw error;
      await pauseExecution(pause);
    }
  }
  return orLost(send());
}

/** A phone that changes its network can wait for an answer for ever. */
async function orLost<Reply>(answer: Promise<Reply>): Promise<Reply> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new LostConnection('API Error: no answer')), LONGEST_WAIT_MS);
  });
  try {
    return await Promise.race([answer, silence]);
  } finally {
    clearTimeout(timer);
  }
}
