import type { Emoticon, ShopEmoticonPack } from '../../../src/api/shop/records.ts';
import { creatorProfileByUid } from '../neighbours/creators.ts';
import { stickerPackPicture, stickerPicture } from '../pictures.ts';
import type { StickerPack } from './StickerPack.ts';
import { booAfterDark } from './stickers/booAfterDark.ts';
import { bunnyOnYourSide } from './stickers/bunnyOnYourSide.ts';
import { catReplies } from './stickers/catReplies.ts';
import { chickAllDay } from './stickers/chickAllDay.ts';
import { foxMakesADeal } from './stickers/foxMakesADeal.ts';
import { frogObviously } from './stickers/frogObviously.ts';
import { heartPost } from './stickers/heartPost.ts';
import { honeyBear } from './stickers/honeyBear.ts';
import { monkeyBusiness } from './stickers/monkeyBusiness.ts';
import { moodBalls } from './stickers/moodBalls.ts';
import { pandaLiesDown } from './stickers/pandaLiesDown.ts';
import { pigletDays } from './stickers/pigletDays.ts';
import { snackTalk } from './stickers/snackTalk.ts';
import { textFor } from '../Words.ts';

export const stickerPacks: readonly StickerPack[] = [
  pigletDays,
  catReplies,
  snackTalk,
  monkeyBusiness,
  moodBalls,
  heartPost,
  frogObviously,
  bunnyOnYourSide,
  foxMakesADeal,
  pandaLiesDown,
  booAfterDark,
  chickAllDay,
  honeyBear,
];

const byId = new Map(stickerPacks.map((pack) => [pack.id, pack]));

export function stickerPackById(id: number): StickerPack | undefined {
  return byId.get(id);
}

export function emoticonsOf(pack: StickerPack, regionCode: string): Emoticon[] {
  return pack.stickers.map(({ name }, at) => {
    const imagePath = stickerPicture(pack, at + 1, regionCode);
    return {
      id: pack.id * 100 + at + 1,
      emoticonPackId: pack.id,
      name: textFor(name, regionCode),
      thumbnailPath: imagePath,
      imagePath,
    };
  });
}

const byPicture = new Map(
  stickerPacks.flatMap((pack) =>
    ['KR', 'US'].flatMap((region) => emoticonsOf(pack, region).map(({ imagePath }) => [imagePath, pack])),
  ),
);

/** The pack to which the sticker with this picture belongs. */
export const packOfSticker = (path: string): StickerPack | undefined => byPicture.get(path);

export function shopEmoticonPack(pack: StickerPack, regionCode: string): ShopEmoticonPack {
  const creator = creatorProfileByUid(pack.creator);
  return {
    id: pack.id,
    uid: pack.creator,
    name: textFor(pack.name, regionCode),
    nickname: creator ? textFor({ ko: creator.nickname, en: creator.nicknameUS }, regionCode) : '',
    thumbnailPath: stickerPackPicture(pack.id),
    price: pack.price,
    fakePrice: pack.formerPrice ?? 0,
    isNew: pack.isNew ?? false,
  };
}

/** What the shop sells, new ones first. */
export function shopEmoticonPacks(regionCode: string): ShopEmoticonPack[] {
  return stickerPacks
    .filter((pack) => pack.price > 0)
    .map((pack) => shopEmoticonPack(pack, regionCode))
    .sort((a, b) => Number(b.isNew) - Number(a.isNew));
}
