import type { Emoticon, ShopEmoticonPack } from '../../src/api/shop/records.ts';
import type { FidgetDesign } from '../art/FidgetDesign.ts';
import { creatorByUid } from './creators.ts';
import { stickerPackPicture, stickerPicture } from './pictures.ts';
import { say, type Words } from './Words.ts';

export interface StickerPack {
  id: number;
  name: Words;
  about: Words;
  /** The uid of its creator. */
  creator: number;
  /** In cubes; everybody has the packs that cost nothing. */
  price: number;
  /** Shown struck out. */
  formerPrice?: number;
  isNew?: boolean;
  /** A new sticker goes to the end: players find their recent ones by place. */
  stickers: readonly { name: Words; design: FidgetDesign }[];
}

export const stickerPacks: readonly StickerPack[] = [
  {
    id: 1,
    name: { ko: '꿀꿀이의 하루', en: 'Piglet Days' },
    about: { ko: '아침부터 밤까지 꿀꿀이로 대답하세요.', en: 'One piglet for every hour of the day.' },
    creator: 101,
    price: 30,
    stickers: [
      {
        name: { ko: '좋은 아침', en: 'Good morning' },
        design: { toy: '1f437', face: 'happy', friend: '2615' },
      },
      { name: { ko: '배고파', en: 'Hungry' }, design: { toy: '1f437', face: 'wow', friend: '1f35c' } },
      { name: { ko: '졸려', en: 'Sleepy' }, design: { toy: '1f437', face: 'sleepy', friend: '1f4a4' } },
      { name: { ko: '사랑해', en: 'Love you' }, design: { toy: '1f437', face: 'love', friend: '1f496' } },
      {
        name: { ko: '축하해', en: 'Congratulations' },
        design: { toy: '1f437', face: 'happy', extra: 'party_hat', friend: '1f389' },
      },
      { name: { ko: '공부 중', en: 'Studying' }, design: { toy: '1f437', face: 'smile', friend: '1f4da' } },
      {
        name: { ko: '씻고 올게', en: 'Bath time' },
        design: { toy: '1f437', face: 'happy', friend: '1f6c1' },
      },
      {
        name: { ko: '노래 듣는 중', en: 'Listening to music' },
        design: { toy: '1f437', face: 'happy', extra: 'headphones' },
      },
      { name: { ko: '힘내자', en: 'On fire' }, design: { toy: '1f437', face: 'grumpy', friend: '1f525' } },
      { name: { ko: '잘 자', en: 'Good night' }, design: { toy: '1f437', face: 'sleepy', friend: '1f31b' } },
    ],
  },
  {
    id: 2,
    name: { ko: '고양이의 대답', en: 'Cat Replies' },
    about: { ko: '길게 말할 필요 없어요.', en: 'Why use many words?' },
    creator: 102,
    price: 35,
    formerPrice: 50,
    stickers: [
      { name: { ko: '안녕', en: 'Hi' }, design: { toy: '1f63a' } },
      { name: { ko: '좋아', en: 'Nice' }, design: { toy: '1f638' } },
      { name: { ko: '웃겨', en: 'So funny' }, design: { toy: '1f639' } },
      { name: { ko: '반했어', en: 'Smitten' }, design: { toy: '1f63b' } },
      { name: { ko: '그럴 줄 알았어', en: 'Told you' }, design: { toy: '1f63c' } },
      { name: { ko: '쪽', en: 'Smooch' }, design: { toy: '1f63d' } },
      { name: { ko: '헉', en: 'Gasp' }, design: { toy: '1f640' } },
      { name: { ko: '흑흑', en: 'Sob' }, design: { toy: '1f63f' } },
      { name: { ko: '흥', en: 'Hmph' }, design: { toy: '1f63e' } },
    ],
  },
  {
    id: 3,
    name: { ko: '간식이 말했다', en: 'Snack Talk' },
    about: { ko: '배고픈 날에는 조심하세요.', en: 'Do not use while hungry.' },
    creator: 103,
    price: 40,
    isNew: true,
    stickers: [
      { name: { ko: '부끄러워', en: 'Blush' }, design: { toy: '1f35e', face: 'shy' } },
      { name: { ko: '흔들흔들', en: 'Wobble' }, design: { toy: '1f36e', face: 'wow' } },
      { name: { ko: '신나', en: 'Yay' }, design: { toy: '1f369', face: 'happy' } },
      { name: { ko: '5분만 더', en: 'Five more minutes' }, design: { toy: '1f95a', face: 'sleepy' } },
      { name: { ko: '찡긋', en: 'Wink' }, design: { toy: '1f353', face: 'wink' } },
      { name: { ko: '맛있다', en: 'Yummy' }, design: { toy: '1f35c', face: 'tongue' } },
      { name: { ko: '화끈', en: 'Hot-headed' }, design: { toy: '1f336-fe0f', face: 'grumpy' } },
      { name: { ko: '최고야', en: 'The best' }, design: { toy: '1f9cb', face: 'starry' } },
      { name: { ko: '건강하자', en: 'Stay healthy' }, design: { toy: '1f951', face: 'smile' } },
      { name: { ko: '한 입만', en: 'Just one bite' }, design: { toy: '1f36a', face: 'cat' } },
    ],
  },
  {
    id: 4,
    name: { ko: '원숭이 사정', en: 'Monkey Business' },
    about: { ko: '모르는 척이 필요할 때.', en: 'For when you saw nothing.' },
    creator: 102,
    price: 30,
    stickers: [
      { name: { ko: '못 봤어', en: 'Saw nothing' }, design: { toy: '1f648' } },
      { name: { ko: '못 들었어', en: 'Heard nothing' }, design: { toy: '1f649' } },
      { name: { ko: '비밀이야', en: 'Not a word' }, design: { toy: '1f64a' } },
      {
        name: { ko: '간식 시간', en: 'Banana break' },
        design: { toy: '1f435', face: 'happy', friend: '1f34c' },
      },
      {
        name: { ko: '내가 왕', en: 'I am the king' },
        design: { toy: '1f435', face: 'starry', extra: 'crown' },
      },
      {
        name: { ko: '안 들려', en: "Can't hear you" },
        design: { toy: '1f435', face: 'happy', extra: 'headphones' },
      },
      { name: { ko: '상처받았어', en: 'Hurt' }, design: { toy: '1f435', face: 'shy', friend: '1f494' } },
      { name: { ko: '놀자', en: "Let's play" }, design: { toy: '1f435', face: 'happy', extra: 'party_hat' } },
    ],
  },
  {
    id: 5,
    name: { ko: '동글이 표정', en: 'Mood Balls' },
    about: { ko: '말 대신 동글이를 굴리세요.', en: 'Roll one instead of typing.' },
    creator: 104,
    price: 0,
    stickers: [
      { name: { ko: '안녕', en: 'Hello' }, design: { toy: '1f600' } },
      { name: { ko: '눈물 나게 웃겨', en: 'Crying with laughter' }, design: { toy: '1f602' } },
      { name: { ko: '사르르', en: 'Melting' }, design: { toy: '1f970' } },
      { name: { ko: '엉엉', en: 'Waaah' }, design: { toy: '1f62d' } },
      { name: { ko: '화났어', en: 'Angry' }, design: { toy: '1f621' } },
      { name: { ko: '쿨쿨', en: 'Asleep' }, design: { toy: '1f634' } },
      { name: { ko: '글쎄', en: 'Hmm' }, design: { toy: '1f914' } },
      { name: { ko: '대박', en: 'Wow' }, design: { toy: '1f929' } },
      { name: { ko: '으악', en: 'Aaah' }, design: { toy: '1f631' } },
      { name: { ko: '파티다', en: 'Party time' }, design: { toy: '1f973' } },
      { name: { ko: '제발', en: 'Pretty please' }, design: { toy: '1f97a' } },
      { name: { ko: '좋아요', en: 'Thumbs up' }, design: { toy: '1f44d' } },
    ],
  },
  {
    id: 6,
    name: { ko: '하트 우체국', en: 'Heart Post' },
    about: { ko: '마음을 모양대로 보내세요.', en: 'Say it in the right colour.' },
    creator: 103,
    price: 45,
    formerPrice: 60,
    isNew: true,
    stickers: [
      { name: { ko: '많이 좋아해', en: 'So much love' }, design: { toy: '2764-fe0f', face: 'happy' } },
      { name: { ko: '우린 친구', en: 'Friends' }, design: { toy: '1f49b', face: 'wink' } },
      { name: { ko: '보고 싶어', en: 'Miss you' }, design: { toy: '1f499', face: 'sleepy' } },
      { name: { ko: '응원해', en: 'Go you' }, design: { toy: '1f49a', face: 'cat' } },
      { name: { ko: '반짝반짝', en: 'Sparkling' }, design: { toy: '1f49c', face: 'starry' } },
      { name: { ko: '미안해', en: 'Sorry' }, design: { toy: '1f494', friend: '1fa79', face: 'shy' } },
      { name: { ko: '편지 왔어', en: "You've got mail" }, design: { toy: '1f48c', face: 'smile' } },
      { name: { ko: '심쿵', en: 'Skipped a beat' }, design: { toy: '1f496', face: 'wow' } },
      { name: { ko: '고마워', en: 'Thank you' }, design: { toy: '1f90d', face: 'shy' } },
    ],
  },
];

const byId = new Map(stickerPacks.map((pack) => [pack.id, pack]));

export function stickerPackById(id: number): StickerPack | undefined {
  return byId.get(id);
}

export function emoticonsOf(pack: StickerPack, regionCode: string): Emoticon[] {
  return pack.stickers.map(({ name }, at) => {
    const imagePath = stickerPicture(pack.id, at + 1);
    return {
      id: pack.id * 100 + at + 1,
      emoticonPackId: pack.id,
      name: say(name, regionCode),
      thumbnailPath: imagePath,
      imagePath,
    };
  });
}

export function shopEmoticonPack(pack: StickerPack, regionCode: string): ShopEmoticonPack {
  const creator = creatorByUid(pack.creator);
  return {
    id: pack.id,
    uid: pack.creator,
    name: say(pack.name, regionCode),
    nickname: creator ? say({ ko: creator.nickname, en: creator.nicknameUS }, regionCode) : '',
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
