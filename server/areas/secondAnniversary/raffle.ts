import type { AnyEndpoint } from '../../frame/endpoint.ts';

export const raffle: readonly AnyEndpoint[] = [];
