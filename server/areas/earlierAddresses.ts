import type { AnyEndpoint } from '../frame/endpoint.ts';

/** Addresses that only earlier versions of the app call, each with the address whose endpoint answers there now. */
const successors: Readonly<Record<string, string>> = {
  '/rooms/available': '/rooms/availableV3',
  '/rooms/availableV2': '/rooms/availableV3',
  '/plays/infoByRoomId': '/plays/infoByRoomIdV2',
  '/shop/emoticonPackList': '/shop/emoticonPackListV2',
  '/kuji/exchange': '/kuji/recentAnnounce',
  '/redeem/': '/npc/receiveSecretCodeReward',
};

/** Copies of the endpoints for the addresses that earlier versions of the app call. */
export const earlierAddresses = (endpoints: readonly AnyEndpoint[]): AnyEndpoint[] =>
  Object.entries(successors).flatMap(([path, successor]) =>
    endpoints.filter((endpoint) => endpoint.path === successor).map((endpoint) => ({ ...endpoint, path })),
  );
