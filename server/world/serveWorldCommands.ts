import type { FastifyInstance } from 'fastify';
import { isFromForeignPage, isFromThisMachine } from '../frame/ownMachine.ts';
import type { Store } from '../store/Store.ts';
import { runCommand } from './commands.ts';

/** POST /test/world with ["scene", "traders"] runs the same command as `npm run world -- scene traders`, for tests. */
export function serveWorldCommands(server: FastifyInstance, store: Store, dataDir: string): void {
  server.post('/test/world', async (request, reply) => {
    // Refuses requests of other sites that the tester has open in a browser.
    if (!isFromThisMachine(request) || isFromForeignPage(request)) return reply.callNotFound();
    const words = Array.isArray(request.body) ? request.body.map(String) : [];
    try {
      return await reply
        .type('application/json')
        .send(JSON.stringify(await runCommand(store, words, dataDir)));
    } catch (error) {
      return reply.status(400).send({ message: error instanceof Error ? error.message : 'failed' });
    }
  });
}
