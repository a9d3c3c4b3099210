import type { CreatorProfileInfo } from '../../../src/api/shop/records.ts';
import { avatarPicture } from '../pictures.ts';

/** Players whose designs are in the game. */
export const creators = [
  {
    uid: 101,
    avatar: 21,
    nickname: '말랑달',
    nicknameUS: 'Mellow Moon',
    intro: '밤에만 그림을 그려요. 낮에는 그 그림을 꾹꾹 눌러 봅니다.',
    introUS: 'I draw at night and spend the day squeezing what I drew.',
  },
  {
    uid: 102,
    avatar: 22,
    nickname: '점점작업실',
    nicknameUS: 'Dot by Dot',
    intro: '세상의 모든 것은 점 두 개만 찍으면 귀여워져요.',
    introUS: 'Anything gets cute once you give it two dots for eyes.',
  },
  {
    uid: 103,
    avatar: 23,
    nickname: '복숭아솜',
    nicknameUS: 'Peachfuzz',
    intro: '폭신한 것만 만들어요. 뾰족한 건 깎아서 만들어요.',
    introUS: 'Soft things only. Spiky things get a haircut first.',
  },
  {
    uid: 104,
    avatar: 24,
    nickname: '새벽우유',
    nicknameUS: 'Dawn Milk',
    intro: '따뜻한 우유 한 잔 같은 친구들을 그립니다.',
    introUS: 'I draw friends that feel like a warm cup of milk.',
  },
  {
    uid: 113,
    avatar: 3,
    nickname: '개구리 루카스',
    nicknameUS: 'Frog Lucas',
    intro: '개구리만 그리겠다고 했는데, 곰이 한 마리 끼어들었어요.',
    introUS: 'I said I would only ever draw frogs. Then a bear asked nicely.',
  },
].map(({ avatar, ...creator }): Required<CreatorProfileInfo> => ({
  ...creator,
  avatarImagePath: avatarPicture(avatar),
  bannerImagePath: `/cdn/creators/${creator.uid}_banner.png`,
  bannerLink: `/pages/interview-${creator.uid}`,
}));

const byUid = new Map(creators.map((creator) => [creator.uid, creator]));

export function creatorProfileByUid(uid: number): Required<CreatorProfileInfo> | undefined {
  return byUid.get(uid);
}
