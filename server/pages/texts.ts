import { creators } from '../content/neighbours/creators.ts';
import { gameName } from '../content/gameName.ts';
import { maintenanceNotice } from '../content/home/maintenance.ts';
import { notices, noticeText } from '../content/home/notices.ts';
import { rarityOdds } from '../content/fidgets/rarityOdds.ts';
import type { Words } from '../content/Words.ts';
import { interviews } from './interviews.ts';

export interface Page {
  title: Words;
  /** Each line is a paragraph; a line that begins with "# " is a heading. */
  text: Words;
}

/** The chances of a draw, "COMMON 60%, RARE 24%, …": players who buy POP should know them. */
const chances = Object.entries(rarityOdds)
  .flatMap(([rarity, share]) => (share > 0 ? `${rarity} ${Number((share * 100).toFixed(2))}%` : []))
  .join(', ');

const pages: Readonly<Record<string, Page>> = {
  terms: {
    title: { ko: '이용약관', en: 'Terms of Service' },
    text: {
      ko: `이 서버는 여러분의 컴퓨터에서 도는 ${gameName.ko}이에요. 운영하는 사람은 이 서버를 켠 사람입니다.
# 계정
한 사람이 여러 계정을 만들 수 있지만 하루에 만들 수 있는 수에는 한도가 있어요. 비밀번호는 아무에게도 알려 주지 마세요.
# 거래와 구매
거래는 두 사람이 모두 수락해야 끝나고, 끝난 거래는 되돌릴 수 없어요. 이 서버의 상점에서는 진짜 돈이 오가지 않아요.
# 뽑기 확률
${chances}
컬렉션에서 뽑으면 그 컬렉션에 있는 등급만 이 비율대로 나와요.
# 지켜 주세요
욕설, 사기, 현금 거래는 안 돼요. 어기면 계정이 정지될 수 있어요.`,
      en: `This server is a copy of ${gameName.en} that runs on your own machine. Whoever started it is the one who runs it.
# Accounts
You may have more than one account, but only so many can be made in a day. Never tell anybody your password.
# Trades and purchases
A trade is done when both players have confirmed it, and it cannot be undone. No real money changes hands in this server's shop.
# What a draw brings
${chances}
A draw from a collection brings only the rarities that it has, in the same proportions.
# Play fair
No insults, no scams, no trades for money. An account that breaks this can be suspended.`,
    },
  },
  privacy: {
    title: { ko: '개인정보처리방침', en: 'Privacy Policy' },
    text: {
      ko: `모든 정보는 이 서버의 데이터 폴더에만 저장되고 밖으로 나가지 않아요.
# 저장하는 것
아이디, 암호화된 비밀번호, 프로필, 토뭉이와 거래 내역, 채팅, 기기 식별값, 그리고 인증했다면 전화번호나 이메일 주소.
# 지우는 방법
설정에서 회원 탈퇴를 신청하면 7일 뒤에 지워져요. 그 안에 다시 로그인하면 취소돼요. 서버 운영자는 데이터 폴더를 지워 모든 것을 지울 수 있어요.`,
      en: `Everything is kept in this server's data folder and goes nowhere else.
# What is kept
Your username, your password in a form that cannot be read back, your profile, fidgets and trades, chats, your device's identifier, and a phone number or mail address if you verified one.
# How it is deleted
Ask for it under Settings, Delete account: it is done 7 days later, unless you sign in again before that. Whoever runs the server can delete everything by deleting the data folder.`,
    },
  },
  refund: {
    title: { ko: '환불 정책', en: 'Refund Policy' },
    text: {
      ko: '이 서버의 상점은 연습용이라 돈을 받지 않아요. 그래서 환불할 것도 없답니다.',
      en: 'The shop of this server is a stand-in and takes no money, so there is nothing to pay back.',
    },
  },
  'creator-guide': {
    title: { ko: '크리에이터 가이드', en: 'Creator Guide' },
    text: {
      ko: `# 그림
배경이 투명한 정사각형 그림으로 보내 주세요. 눌렀을 때의 모습도 그리면 움직이는 토뭉이가 돼요.
# 내 그림만
직접 그린 그림만 받아요. 다른 캐릭터와 닮았다면 나올 수 없어요.
# 심사
화면 아래 문어를 누르면 모모의 작업실이 있어요. 거기에서 결과를 볼 수 있어요.`,
      en: `# Pictures
Send a square picture with a clear background. Add a second one of the fidget being pressed and it will move.
# Your own work
Only send what you drew yourself. A fidget that looks like somebody else's character cannot come out.
# Review
Tap the octopus at the bottom of the game: Momo's Art Studio shows how far your fidget has come.`,
    },
  },
  community: {
    title: { ko: '함께 지키는 약속', en: 'Community Guidelines' },
    text: {
      ko: `서로에게 다정하게 말해요.
비밀번호와 인증번호는 친구에게도 알려 주지 않아요.
현금이나 상품권으로 거래하지 않아요.
나쁜 일을 보면 프로필에서 신고하고, 그 사람을 차단해요.`,
      en: `Be kind to each other.
Keep your password and your codes to yourself, from friends too.
No trades for money or gift cards.
Report what is not right from the player's profile, and block them.`,
    },
  },
  videos: {
    title: { ko: '영상', en: 'Videos' },
    text: {
      ko: '이 서버에는 아직 영상 채널이 없어요. 주소는 앱을 만들 때 정할 수 있어요.',
      en: 'This server has no video channel. Its address can be set when the app is built.',
    },
  },
  invite: {
    title: { ko: '말랑한 친구들이 기다려요', en: 'Soft friends are waiting' },
    text: {
      ko: `${gameName.ko}에서 토뭉이를 뽑고, 누르고, 친구와 거래해요.\n[지금 시작하기](/)`,
      en: `Draw fidgets in ${gameName.en}, squeeze them, and trade them with your friends.\n[Start now](/)`,
    },
  },
  maintenance: {
    title: { ko: '점검 중이에요', en: 'We are tidying up' },
    text: { ko: maintenanceNotice.ko.title, en: maintenanceNotice.en.title },
  },
};

export function findPage(name: string): Page | undefined {
  const notice = notices.find(({ id }) => name === `notice-${id}`);
  if (notice) return { ...notice, text: noticeText(notice) };
  const creator = creators.find(({ uid }) => name === `interview-${uid}`);
  if (creator)
    return {
      title: { ko: creator.nickname, en: creator.nicknameUS },
      text: interviews[creator.uid] ?? { ko: creator.intro, en: creator.introUS },
    };
  return Object.hasOwn(pages, name) ? pages[name] : undefined;
}
