import type { KeyValueStore } from './contract';
import { createBrowserStore } from './createBrowserStore';

export type { KeyValueStore } from './contract';

export const storage: KeyValueStore = createBrowserStore(() => localStorage);
