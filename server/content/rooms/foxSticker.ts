import { stickerPicture } from '../pictures.ts';
import { foxMakesADeal } from '../people/stickers/foxMakesADeal.ts';

/** What characters and computer players say in a trade. */
export type Remark =
  'Trade?' | 'Deal!' | 'Hmm...' | 'One more!' | 'Too much' | 'No deal' | 'For you' | 'Next time' | 'Trust me';

/** The sticker that says `remark`, from the fox's pack. */
export function foxSticker(remark: Remark, regionCode: string) {
  const at = foxMakesADeal.stickers.findIndex(({ name }) => name.en === remark);
  const name = foxMakesADeal.stickers[at]?.name ?? { ko: remark, en: remark };
  return { name, imagePath: stickerPicture(foxMakesADeal, at + 1, regionCode) };
}
