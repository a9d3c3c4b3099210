import { spawn } from 'node:child_process';
import { randomInt } from 'node:crypto';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { text } from 'node:stream/consumers';

/** Finds a port below those that the system gives out by itself: it could give one of those away while the emulator starts. */
async function findPort(): Promise<number> {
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

export async function startEmulator(jar: string) {
  const port = await findPort();
  const emulator = spawn(
    'java',
    [
      '-Duser.language=en',
      '-cp',
      jar,
      'com.google.cloud.datastore.emulator.firestore.CloudFirestore',
      '--host=127.0.0.1',
      `--port=${port}`,
    ],
    { stdio: ['ignore', 'ignore', 'pipe'] },
  );
  const log = text(emulator.stderr);
  process.once('exit', () => emulator.kill());
  const address = `http://127.0.0.1:${port}`;
  const isReady = () =>
    fetch(address).then(
      ({ ok }) => ok,
      () => false,
    );
  while (!(await isReady())) {
    if (emulator.exitCode !== null)
      throw new Error(`the emulator ended with ${emulator.exitCode}: ${await log}`);
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  const ask = async (method: string, path: string, body?: object) => {
    const reply = await fetch(`${address}/emulator/v1/projects/${path}`, {
      method,
      body: JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`the emulator refused: ${await reply.text()}`);
  };
  return {
    port,
    setRules: (project: string, content: string) =>
      ask('PUT', `${project}:securityRules`, { rules: { files: [{ name: 'firestore.rules', content }] } }),
    clear: (project: string) => ask('DELETE', `${project}/databases/(default)/documents`),
    stop: () =>
      new Promise((resolve) => {
        emulator.once('exit', resolve);
        emulator.kill();
      }),
  };
}
