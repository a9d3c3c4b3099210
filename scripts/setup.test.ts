import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { expect, it } from 'vitest';

const setup = new URL('setup.mjs', import.meta.url).href;
/** Prints "forgotten" if `whenNpmEnds` has not called back after a minute. */
const program = `import { whenNpmEnds } from "${setup}";
  whenNpmEnds(() => process.exit(console.log("ended")));
  setTimeout(() => console.log("forgotten"), 60_000);
  console.log("started");`;

// On Windows a process cannot notice that npm has ended.
it.skipIf(process.platform === 'win32').each(['SIGTERM', 'SIGKILL'] as const)(
  'whenNpmEnds calls back after npm was ended by %s',
  async (signal) => {
    const code = `data:text/javascript,${encodeURIComponent(program)}`;
    const npm = spawn('npm', ['exec', '-c', `node --import '${code}' -e ''`], {
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    let output = '';
    npm.stdout.on('data', (data: Buffer) => {
      if (output === '') npm.kill(signal);
      output += data.toString();
    });
    await once(npm, 'close');
    expect(output).toBe('started\nended\n');
  },
  // npm alone can take many seconds to start on a busy machine.
  90_000,
);
