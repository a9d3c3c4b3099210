// Everything that has to hold, in the order in which a fault is told soonest. `npm test -- journeys` runs one step.
import { execFileSync } from 'node:child_process';
import { buildPages, installPackages, run, say, stop } from './setup.mjs';

const has = (program) => {
  try {
    execFileSync('sh', ['-c', `command -v ${program}`], { stdio: 'ignore' });
    return true;
  } catch {
    return false;
  }
};

/** The journeys need a browser: one that is there already, else the system's package, else Playwright's own. */
async function findBrowser() {
  const known = ['chromium-headless-shell', 'chromium', 'google-chrome'];
  if (process.env.CHROMIUM || known.some(has)) return;
  say('Installing a browser …');
  if (has('apt-get') && process.getuid?.() === 0) {
    const install = ['install', '-y', '--no-install-recommends', 'chromium-headless-shell'];
    await run('apt-get', ['update'])
      .then(() => run('apt-get', install, { env: { DEBIAN_FRONTEND: 'noninteractive' } }))
      // Not every system has the package.
      .catch(() => undefined);
    if (known.some(has)) return;
  }
  await run('npx', ['playwright', 'install', 'chromium-headless-shell']).catch(() => {
    throw new Error('No browser could be installed. Install Chromium, or name one: CHROMIUM=/path npm test');
  });
}

const steps = {
  types: () =>
    Promise.all([
      run('npx', ['tsc', '--noEmit']),
      run('npx', ['tsc', '--noEmit', '-p', 'tsconfig.web.json']),
    ]),
  lint: () => run('npx', ['oxlint', '--type-aware']),
  format: () => run('npx', ['prettier', '--check', '.']),
  unit: () => run('npx', ['vitest', 'run'], { show: true }),
  phones: async () => {
    await run('npx', ['expo', 'export', '-p', 'android', '-p', 'ios', '--output-dir', '.expo/phones'], {
      env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    });
    // It uses packages, which may have been installed a moment ago.
    const { checkNativeProjects } = await import('./prebuild.mjs');
    await checkNativeProjects();
  },
  journeys: async () => {
    await findBrowser();
    await buildPages();
    await run('npx', ['playwright', 'test'], { show: true });
  },
};
const titles = {
  types: 'types, phones and browsers',
  lint: 'lint and import directions',
  format: 'format',
  unit: 'unit and component tests',
  phones: 'bundles and projects for Android and iOS',
  journeys: 'journeys in a real browser',
};

await installPackages().catch((error) => stop(error.message));
const wanted = process.argv.slice(2);
const unknown = wanted.filter((name) => !(name in steps));
if (unknown.length) stop(`Unknown step: ${unknown.join(', ')}. There are: ${Object.keys(steps).join(', ')}.`);
const results = [];
for (const [name, step] of Object.entries(steps)) {
  if (wanted.length && !wanted.includes(name)) continue;
  say(`\n— ${titles[name]} …`);
  const started = Date.now();
  try {
    await step();
    results.push([true, name, started, Date.now()]);
  } catch (error) {
    say(String(error.output ?? error.message).slice(-12_000));
    results.push([false, name, started, Date.now()]);
  }
}
say('');
for (const [passed, name, from, to] of results)
  say(`${passed ? 'passed' : 'FAILED'}  ${titles[name]} (${Math.round((to - from) / 1000)} s)`);
const failed = results.filter(([passed]) => !passed).length;
say(`\n${results.length - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
