import { expect, it } from 'vitest';
import { SocialMediaId } from '../records';
import { addressOfLink, isNoLink } from './protocol';

const { Tiktok, Youtube, Kakao, Discord } = SocialMediaId;

it.each([
  [Tiktok, '@squish.mia', 'https://www.tiktok.com/@squish.mia'],
  [Tiktok, 'squish_mia', 'https://www.tiktok.com/@squish_mia'],
  [Tiktok, 'squish.', undefined],
  [Tiktok, 'a'.repeat(31), undefined],
  [Tiktok, 'tel:911', undefined],
  [Tiktok, 'http://any.site/x', undefined],
  [Tiktok, 'vm.tiktok.com/ZM1', 'https://vm.tiktok.com/ZM1'],
  [Youtube, 'http://youtu.be/abc?t=1', 'https://youtu.be/abc?t=1'],
  [Youtube, 'https://youtube.com.evil.example/x', undefined],
  [Youtube, 'https://youtube.com@evil.example/x', undefined],
  [Youtube, 'https://evil.example/https://youtube.com/', undefined],
  [Youtube, 'javascript:alert(1)//youtube.com/', undefined],
  [Youtube, 'youtube.com/<script>', undefined],
  [Kakao, 'https://open.kakao.com/o/abc', 'https://open.kakao.com/o/abc'],
  [Kakao, 'https://discord.gg/abc', undefined],
  [Discord, 'discord.gg/abc', 'https://discord.gg/abc'],
  [9, 'discord.gg/abc', undefined],
])('addressOfLink(%s, %j) is %s', (service, text, address) => {
  expect(addressOfLink(service, text)).toBe(address);
});

it('treats a blank text or a bare https:// as no link', () => {
  expect(['', ' ', 'https://', 'http://', 'x'].map(isNoLink)).toEqual([true, true, true, true, false]);
});
