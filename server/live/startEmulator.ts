import { spawn } from 'node:child_process';
import { text } from 'node:stream/consumers';
import { findPort } from './findPort.ts';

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
