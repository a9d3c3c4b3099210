import { endpoints, tables } from './areas/index.ts';
import { createServer } from './frame/createServer.ts';
import { settings } from './frame/settings.ts';
import { Store } from './store/Store.ts';

const store = new Store(settings.dataDir);
for (const table of tables) store.upgrade(table);

const server = createServer(store, endpoints, settings.appDir);
await server.listen({ port: settings.port, host: settings.host });
console.log(`Zumple plays on http://localhost:${settings.port}`);

async function stop(): Promise<void> {
  await server.close();
  store.close();
  process.exit(0);
}
process.once('SIGTERM', () => void stop());
process.once('SIGINT', () => void stop());
