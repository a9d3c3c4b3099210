import { expect, test } from 'vitest';
import type { UserEmoticonPack } from '@/api/users/records';
import { findRecent, parseKeys, withRecent } from './recentEmoticons';

const sticker = (id: number) => ({ id, emoticonPackId: 7, name: '', thumbnailPath: '', imagePath: '' });
const packs: UserEmoticonPack[] = [
  { id: 1, emoticonPack: { id: 7, thumbnailPath: '', emoticons: [sticker(701), sticker(702)] } },
];

test('makes a sticker that is sent again the newest, and keeps at most fifty', () => {
  const fifty = Array.from({ length: 50 }, (_, at) => `7_${at}`);
  expect(withRecent(fifty, '7_0').at(-1)).toBe('7_0');
  expect(withRecent(fifty, '7_0')).toHaveLength(50);
  expect(withRecent(fifty, '8_1')[0]).toBe('7_1');
});

test('ignores stickers of unknown packs and damaged stored texts', () => {
  // "7_702_3" counts as "7_702".
  expect(findRecent(['7_701', '9_1', 'x', '7_702_3'], packs).map(({ id }) => id)).toEqual([702, 701]);
  expect([parseKeys(null), parseKeys('{'), parseKeys('[1,"7_1"]')]).toEqual([[], [], ['7_1']]);
});
