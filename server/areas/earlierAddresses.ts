import type { AnyEndpoint } from '../frame/endpoint.ts';

/** What earlier apps ask, which may still be installed, and what answers them now. */
const successors: Readonly<Record<string, string>> = {
  '/rooms/available': '/rooms/availableV3',
  '/rooms/availableV2': '/rooms/availableV3',
  '/plays/infoByRoomId': '/plays/infoByRoomIdV2',
  '/shop/emoticonPackList': '/shop/emoticonPackListV2',
  '/kuji/exchange': '/kuji/recentAnnounce',
  '/redeem/': '/npc/receiveSecretCodeReward',
};

/** The same endpoints once more, at the addresses that they had. */
export const earlierAddresses = (endpoints: readonly AnyEndpoint[]): AnyEndpoint[] =>
  Object.entries(successors).flatMap(([path, successor]) =>
    endpoints.filter((endpoint) => endpoint.path === successor).map((endpoint) => ({ ...endpoint, path })),
  );
