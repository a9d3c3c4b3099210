import type { AnyEndpoint } from '../../frame/endpoint.ts';

export const attendance: readonly AnyEndpoint[] = [];
