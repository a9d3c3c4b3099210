import { expect, it } from 'vitest';
import { parseDeepLink } from './deepLink';

it.each([
  ['zumple://ChatRoom?chatRoomId=abc&targetUserUid=12', 'ChatRoom', { chatRoomId: 'abc', targetUserUid: 12 }],
  ['zumple://Friends?tabStatus=0', 'Bottom', { screen: 'Friends', params: { tabStatus: 0 } }],
  ['zumple://Party?screen=Raffle', 'Party', { screen: 'Raffle', initial: false }],
  ['zumple://OfflineReward', 'OfflineReward', {}],
  ['zumple://OfflineReward?x', 'OfflineReward', {}],
  ['zumple://A?a=1&a=2&b=&c=b=c&d=%20x&e=-4&f=3.9', 'A', { a: 2, b: '', c: 'b', d: '%20x', e: -4, f: 3 }],
])('reads the route and the parameters of %s', (url, route, params) => {
  expect(parseDeepLink(url)).toEqual({ route, params });
});

it.each(['Zumple://Friends', 'https://example.org', 'zumple', '', undefined])('ignores "%s"', (url) => {
  expect(parseDeepLink(url)).toBeUndefined();
});
