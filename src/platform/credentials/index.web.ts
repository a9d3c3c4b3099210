import type { KeyValueStore } from '../storage/contract';
import { createBrowserStore } from '../storage/createBrowserStore';

/** A browser has no protected store: any script of this page could read these values. */
export const credentials: KeyValueStore = createBrowserStore(() => localStorage, 'credentials.');
