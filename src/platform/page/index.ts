import type { AppPage } from './contract';

export const page: AppPage = { reload: () => {}, reloadIfOutdated: async () => false };
