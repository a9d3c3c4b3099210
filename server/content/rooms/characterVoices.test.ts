import { expect, it } from 'vitest';
import { npcSaying } from '../pictures.ts';
import { characterVoices, voiceSticker } from './characterVoices.ts';

it.each(Object.entries(characterVoices))(
  '%s answers only with stickers that fit the remark',
  (kind, voice) => {
    for (const { remark } of voice.sayings) {
      const fitting = voice.sayings.flatMap((saying, place) =>
        saying.remark === remark ? [npcSaying(kind, place + 1, 'en')] : [],
      );
      const shown = Array.from({ length: 20 }, () => voiceSticker(kind, remark, 'US'));
      expect(fitting).toEqual(expect.arrayContaining(shown));
    }
  },
);
