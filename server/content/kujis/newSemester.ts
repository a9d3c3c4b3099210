import type { Kuji } from './Kuji.ts';

export const newSemesterKujis: readonly Kuji[] = [];
