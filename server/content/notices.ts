import type { HomeNotice } from '../../src/api/users/records.ts';
import { say, type Words } from './Words.ts';

export interface Notice {
  id: number;
  title: Words;
  /** The page that a press opens; its paragraphs stand on lines of their own. */
  text: Words;
}

/** The newest first. */
export const notices: readonly Notice[] = [
  {
    id: 4,
    title: { ko: '목욕의 날 토뭉이 16종이 나왔어요', en: '16 new fidgets for Bath Day' },
    text: {
      ko: '욕조에서 막 나온 새 친구들이 뽑기에 들어왔어요.\n도도와 수달이 서로 먼저 안기겠다고 줄을 섰답니다.',
      en: 'Fresh out of the tub, the new friends have joined the draw.\nThe dodo and the otter are both first in line for a hug.',
    },
  },
  {
    id: 3,
    title: { ko: '교환할 때 꼭 지켜 주세요', en: 'Three rules for happy trades' },
    text: {
      ko: '1. 확인을 누르기 전에 탁자를 한 번 더 봐 주세요.\n2. 비밀번호나 인증번호는 누구에게도 알려 주지 마세요.\n3. 현금 거래는 할 수 없어요. 보면 신고해 주세요.',
      en: '1. Look at the table once more before you confirm.\n2. Never tell anybody your password or a verification code.\n3. Trades for money are not allowed. Please report them.',
    },
  },
  {
    id: 2,
    title: { ko: '도감에 새 계절이 찾아와요', en: 'A new season is coming to the Fidget Book' },
    text: {
      ko: '목욕탕 사람들 편을 준비하고 있어요.\n먼저 모아 둔 토뭉이도 모두 도장이 찍혀요.',
      en: 'The Bathhouse Book is on its way.\nFidgets that you already own will be stamped right away.',
    },
  },
  {
    id: 1,
    title: { ko: '크리에이터를 기다리고 있어요', en: 'We are looking for creators' },
    text: {
      ko: '머릿속에만 있던 말랑한 친구를 그려서 보내 주세요.\n뽑히면 이름과 함께 세상에 나와요.',
      en: 'Draw the squishy friend you have been thinking of and send it in.\nIf we make it, your name goes on it.',
    },
  },
];

export function homeNotices(regionCode: string): HomeNotice[] {
  const locale = say({ ko: 'ko', en: 'en' }, regionCode);
  return notices.map(({ id, title }) => ({
    id,
    title: say(title, regionCode),
    link: `/pages/notice-${id}?locale=${locale}`,
  }));
}
