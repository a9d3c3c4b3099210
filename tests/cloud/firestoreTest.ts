import { type DeepLink, parseDeepLink } from '../../src/session/push/deepLink.ts';
import { findEmulator } from '../../scripts/findEmulator.mjs';
import { openWorld, test as journey } from '../journeys/world';
import { installRemoteControl } from '../speed/Remote';
import { PAGES, PROJECT } from './project.mjs';
import { startGoogle } from './startGoogle';

type Google = Awaited<ReturnType<typeof startGoogle>>;

/** A journey whose live documents are in Firestore, as in a release. */
export const test = journey.extend<object, { fakeGoogle: Google }>({
  fakeGoogle: [
    // eslint-disable-next-line no-empty-pattern -- the runner reads the fixture's needs from this pattern
    async ({}, run) => {
      const google = await startGoogle(findEmulator() ?? '');
      await run(google);
      await google.stop();
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    async ({ fakeGoogle, launchOptions }, run) => {
      const rules = `MAP *.googleapis.com 127.0.0.1:${fakeGoogle.port}, MAP * ~NOTFOUND, EXCLUDE 127.0.0.1`;
      const args = ['--ignore-certificate-errors', `--host-resolver-rules=${rules}`];
      await run({ ...launchOptions, args });
    },
    { scope: 'worker' },
  ],
  world: [
    ({ fakeGoogle }, run) =>
      openWorld(run, 'server/cloud/main.ts', {
        APP_DIR: PAGES,
        FIREBASE_PROJECT: PROJECT,
        FIRESTORE_PORT: String(fakeGoogle.emulatorPort),
      }),
    { scope: 'worker' },
  ],
  // Browsers get no push messages from Firebase: the scene's screen is opened from within the page.
  // eslint-disable-next-line no-empty-pattern
  goToSceneStart: async ({}, run) => {
    await run(async (page, tester) => {
      const link = parseDeepLink(`zumple://${tester.route}`) as DeepLink;
      await page.evaluate(installRemoteControl);
      await page.evaluate(({ route, params }) => remote.open(route, params), link);
    });
  },
  enter: async ({ enter, world }, run) => {
    // Resets the clock, which the original `enter` puts forward shortly before midnight: Firestore uses the real time.
    await world.run('clock', 'real');
    await run((tester, device) => enter(tester, { ...device, waitsForPush: false }));
  },
});
