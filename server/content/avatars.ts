import type { ShopAvatar } from '../../src/api/shop/records.ts';
import { AvatarInfoType, type AvatarInfo } from '../../src/api/users/records.ts';
import { avatarPicture } from './pictures.ts';
import { say, type Words } from './Words.ts';

export interface Avatar {
  id: number;
  name: Words;
  about: Words;
  /** In cubes. Everybody has the avatars that cost nothing; those without a price are not for sale. */
  price?: number;
  /** Shown struck out. */
  formerPrice?: number;
  isNew?: boolean;
}

export const avatars: readonly Avatar[] = [
  {
    id: 1,
    name: { ko: '노란 병아리', en: 'Chick' },
    about: { ko: '삐약, 하고 인사해요.', en: 'Says hello with a peep.' },
    price: 0,
  },
  {
    id: 2,
    name: { ko: '분홍 돼지', en: 'Piglet' },
    about: { ko: '볼이 제일 통통해요.', en: 'Owner of the roundest cheeks.' },
    price: 0,
  },
  {
    id: 3,
    name: { ko: '초록 개구리', en: 'Frog' },
    about: { ko: '언제나 웃는 상이에요.', en: "Always looks like it's smiling." },
    price: 0,
  },
  {
    id: 4,
    name: { ko: '하얀 토끼', en: 'Bunny' },
    about: { ko: '귀로 안부를 들어요.', en: 'All ears for you.' },
    price: 0,
  },
  {
    id: 5,
    name: { ko: '꿀곰', en: 'Honey Bear' },
    about: { ko: '꿀 이야기만 해요.', en: 'Talks about honey. Only honey.' },
    price: 0,
  },
  {
    id: 6,
    name: { ko: '동글 판다', en: 'Panda' },
    about: { ko: '다크서클은 매력이에요.', en: 'The dark circles are a feature.' },
    price: 0,
  },
  {
    id: 7,
    name: { ko: '골골 고양이', en: 'Purring Cat' },
    about: { ko: '기분 좋을 때만 대답해요.', en: 'Answers when in the mood.' },
    price: 40,
  },
  {
    id: 8,
    name: { ko: '꼬리콥터 강아지', en: 'Waggy Puppy' },
    about: { ko: '만나서 너무너무 반가워요.', en: 'Very, very, very glad to see you.' },
    price: 40,
  },
  {
    id: 9,
    name: { ko: '새침 여우', en: 'Sly Fox' },
    about: { ko: '교환의 달인이래요.', en: 'Rumoured to be a master trader.' },
    price: 50,
  },
  {
    id: 10,
    name: { ko: '느린 코알라', en: 'Slow Koala' },
    about: { ko: '답장은 내일 할게요.', en: 'Will reply tomorrow.' },
    price: 50,
  },
  {
    id: 11,
    name: { ko: '꼬마 호랑이', en: 'Tiger Cub' },
    about: { ko: '어흥 연습 중이에요.', en: 'Still working on the roar.' },
    price: 60,
  },
  {
    id: 12,
    name: { ko: '곱슬 사자', en: 'Curly Lion Cub' },
    about: { ko: '머리 손질에 한 시간.', en: 'One hour for the mane.' },
    price: 60,
  },
  {
    id: 13,
    name: { ko: '빙판 펭귄', en: 'Ice Penguin' },
    about: { ko: '넘어져도 귀여워요.', en: 'Cute even when falling.' },
    price: 60,
    formerPrice: 80,
  },
  {
    id: 14,
    name: { ko: '볼빵빵 햄스터', en: 'Stuffed Hamster' },
    about: { ko: '볼에 비밀이 가득해요.', en: 'Keeps secrets in its cheeks.' },
    price: 60,
  },
  {
    id: 15,
    name: { ko: '솜사탕 유니콘', en: 'Candy Unicorn' },
    about: { ko: '뿔에서 단내가 나요.', en: 'The horn smells of sugar.' },
    price: 90,
    formerPrice: 150,
    isNew: true,
  },
  {
    id: 16,
    name: { ko: '인사 문어', en: 'Wavy Octopus' },
    about: { ko: '여덟 번 손을 흔들어요.', en: 'Waves eight times.' },
    price: 70,
  },
  {
    id: 17,
    name: { ko: '웃는 딸기', en: 'Happy Strawberry' },
    about: { ko: '씨까지 웃고 있어요.', en: 'Smiling down to the seeds.' },
    price: 45,
  },
  {
    id: 18,
    name: { ko: '아보카도 씨', en: 'Cool Avocado' },
    about: { ko: '씨앗은 마음이에요.', en: 'The pit is its heart.' },
    price: 45,
  },
  {
    id: 19,
    name: { ko: '윙크 쿠키', en: 'Winky Cookie' },
    about: { ko: '한 입만 달라고 하면 윙크해요.', en: 'Winks if you ask for a bite.' },
    price: 45,
  },
  {
    id: 20,
    name: { ko: '수줍은 복숭아', en: 'Shy Peach' },
    about: { ko: '칭찬하면 더 빨개져요.', en: 'Turns redder with praise.' },
    price: 45,
  },
  {
    id: 21,
    name: { ko: '말랑달', en: 'Mellow Moon' },
    about: { ko: '밤새 그림을 그려요.', en: 'Up all night drawing.' },
  },
  {
    id: 22,
    name: { ko: '점점 원숭이', en: 'Dotty Monkey' },
    about: { ko: '점 두 개면 충분해요.', en: 'Two dots will do.' },
  },
  {
    id: 23,
    name: { ko: '복숭아솜', en: 'Peachfuzz' },
    about: { ko: '보송보송한 작업실 주인.', en: 'Runs a very soft studio.' },
  },
  {
    id: 24,
    name: { ko: '새벽우유', en: 'Dawn Milk' },
    about: { ko: '따뜻하게 데워 드릴까요?', en: 'Shall I warm you up?' },
  },
  {
    id: 25,
    name: { ko: '장미 토끼 여왕', en: 'Rose Queen Bunny' },
    about: { ko: '왕관이 귀 사이에 딱 맞아요.', en: 'The crown fits right between the ears.' },
    price: 180,
    formerPrice: 260,
    isNew: true,
  },
  {
    id: 26,
    name: { ko: '파티 개구리', en: 'Party Frog' },
    about: { ko: '초대장은 필요 없어요.', en: 'Never needs an invitation.' },
    price: 80,
    isNew: true,
  },
  {
    id: 27,
    name: { ko: '리듬곰', en: 'Rhythm Bear' },
    about: { ko: '고개를 끄덕이는 중이에요.', en: 'Nodding along.' },
    price: 80,
  },
  {
    id: 28,
    name: { ko: '산타 돼지', en: 'Santa Pig' },
    about: { ko: '선물 절반은 먹었어요.', en: 'Ate half of the presents.' },
    price: 70,
  },
  {
    id: 29,
    name: { ko: '밤하늘 마녀냥', en: 'Night Witch Cat' },
    about: { ko: '별을 모아 수프를 끓여요.', en: 'Boils soup out of stars.' },
    price: 120,
    isNew: true,
  },
  {
    id: 30,
    name: { ko: '물놀이 병아리', en: 'Pool Chick' },
    about: { ko: '발이 닿아야 안심해요.', en: 'Stays where it can stand.' },
    price: 60,
  },
  {
    id: 31,
    name: { ko: '리본 판다', en: 'Ribbon Panda' },
    about: { ko: '리본은 대나무보다 소중해요.', en: 'Loves that bow more than bamboo.' },
    price: 70,
  },
  {
    id: 32,
    name: { ko: '황금곰 폐하', en: 'His Golden Bearness' },
    about: { ko: '절은 세 번만 하세요.', en: 'Three bows will be enough.' },
    price: 500,
  },
];

const byId = new Map(avatars.map((avatar) => [avatar.id, avatar]));

export function avatarById(id: number): Avatar | undefined {
  return byId.get(id);
}

export function avatarInfo(avatar: Avatar, regionCode: string): AvatarInfo {
  const { DEFAULT, CUBE_AVATAR, LIMITED_AVATAR } = AvatarInfoType;
  return {
    id: avatar.id,
    name: say(avatar.name, regionCode),
    imagePath: avatarPicture(avatar.id),
    type: avatar.price === undefined ? LIMITED_AVATAR : avatar.price > 0 ? CUBE_AVATAR : DEFAULT,
  };
}

/** What the shop sells, new ones first. */
export function shopAvatars(regionCode: string): ShopAvatar[] {
  return avatars
    .flatMap(({ id, name, about, price = 0, formerPrice = 0, isNew = false }): ShopAvatar[] =>
      price > 0
        ? [
            {
              id,
              name: say(name, regionCode),
              description: say(about, regionCode),
              imagePath: avatarPicture(id),
              price,
              fakePrice: formerPrice,
              isNew,
            },
          ]
        : [],
    )
    .sort((a, b) => Number(b.isNew) - Number(a.isNew));
}
