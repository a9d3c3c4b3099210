import { buildPages } from '../../scripts/setup.mjs';
import { PAGES, PROJECT } from './project.mjs';

const webApp = { apiKey: 'key', projectId: PROJECT, appId: '1:1:web:1' };

/** Runs before the tests: builds the app like a release that keeps its live documents in Firestore. */
export default () =>
  buildPages(PAGES, {
    EXPO_PUBLIC_LIVE_URL: 'cloud',
    EXPO_PUBLIC_FIREBASE_CONFIG: JSON.stringify(webApp),
  });
