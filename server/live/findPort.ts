import { randomInt } from 'node:crypto';
import { once } from 'node:events';
import { createServer } from 'node:net';

/**
 * Finds a free port for a program that is about to start. It is below the ports that the system gives out by itself: one of
 * those could be gone before the program has opened it.
 */
export async function findPort(): Promise<number> {
  const port = randomInt(20_000, 30_000);
  const server = createServer();
  try {
    await once(server.listen(port, '127.0.0.1'), 'listening');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'EADDRINUSE') return findPort();
    throw error;
  }
  await new Promise((resolve) => server.close(resolve));
  return port;
}
