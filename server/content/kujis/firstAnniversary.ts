import type { Kuji } from './Kuji.ts';

export const firstAnniversaryKujis: readonly Kuji[] = [];
