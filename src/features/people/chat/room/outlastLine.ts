import { DocumentError } from '@/platform/documents/contract';
import { keepTrying } from '@/platform/keepTrying';

const FIRST_PAUSE_MS = 500;

/** Another try may work: the connection is lost, or too many wrote at the same moment. */
const isPassing = (error: unknown) =>
  error instanceof DocumentError && (error.code === 'unavailable' || error.code === 'aborted');

/** For steps that are safe to repeat: it goes on when the line is back, and fails only where no other try would help. */
export async function outlastLine(step: () => Promise<void>): Promise<void> {
  let failure: unknown;
  const tries = keepTrying(
    async () => {
      try {
        await step();
      } catch (error) {
        if (isPassing(error)) throw error;
        failure = error;
      }
    },
    { firstPause: FIRST_PAUSE_MS },
  );
  await tries.done;
  if (failure) throw failure;
}
