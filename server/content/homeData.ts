import { GAME_ID, GameType } from '../../src/api/games/records.ts';
import type { ItemInfo } from '../../src/api/items/records.ts';
import { LandingType, type NoticeShopEntry } from '../../src/api/shop/records.ts';
import { emptyHomeData, type HomeData } from '../../src/api/users/records.ts';
import { DAY, koreanDay } from '../store/Clock.ts';
import { appTheme } from './appTheme.ts';
import { bannerBlocks, firstBanner, type BannerKey } from './banners.ts';
import { curiousIds, newcomersOwn } from './series/bathDay.ts';
import { itemById } from './items.ts';
import { gameName } from './gameName.ts';
import { homeNotices } from './notices.ts';
import { bannerPicture, noticePicture, roulettePicture } from './pictures.ts';
import { rouletteById, rouletteIds } from './roulettes.ts';
import { seasonOf } from './season.ts';
import { promoProductIds } from './storeProducts.ts';
import { say } from './Words.ts';

/** What home shows, with a banner for each event that is on. It sells nothing to a newcomer on the first day. */
export function homeData(
  regionCode: string,
  now: number,
  events: readonly BannerKey[] = [],
  newcomer?: { hasDrawn: boolean },
): HomeData {
  const season = seasonOf(koreanDay(now));
  const theme = appTheme(season);
  const isWelcome = newcomer?.hasDrawn === false;
  const text = (ko: string, en: string) => say({ ko, en }, regionCode);
  const mascot = rouletteById(rouletteIds.mascot);
  return {
    ...emptyHomeData,
    ...bannerBlocks(isWelcome ? firstBanner(events, season) : events, regionCode, season),
    isWelcome,
    notices: homeNotices(regionCode, season),
    adventure: {
      enabled: true,
      title: text('모험', 'Adventure'),
      bannerImagePath: bannerPicture('adventure'),
    },
    shop: { open: true, popOpen: true, update: false, promoItems: [...promoProductIds] },
    appTheme: theme,
    eventRoulette: {
      enabled: mascot !== undefined,
      imagePath: roulettePicture(rouletteIds.mascot, 'walking'),
      imagePath2: roulettePicture(rouletteIds.mascot, 'resting'),
      rouletteId: rouletteIds.mascot,
      recommendMessage: mascot ? say(mascot.message, regionCode) : '',
      primaryColor: mascot?.colour ?? '',
      secondaryColor: theme.secondaryColor,
    },
    newItems: newItems(regionCode, now),
    noticeShopList: newcomer ? [] : [...gameNews(regionCode, now, events), ...shopNews(regionCode)],
    adProbability: { ...emptyHomeData.adProbability, blackHam: 0.15 },
    shareLink: {
      link: '/pages/invite',
      title: text(`친구에게 ${gameName.ko} 알려주기`, `Tell a friend about ${gameName.en}`),
      shareMessage: text(
        `말랑한 토뭉이를 모으고 바꾸는 곳, ${gameName.ko}에서 만나!`,
        `Come and squeeze, collect and swap fidgets with me in ${gameName.en}!`,
      ),
    },
  };
}

/** The one that newcomers own comes first, in colour. Behind it outlines make curious, each day another one with a dot. */
function newItems(regionCode: string, now: number): (ItemInfo & { isToday: boolean })[] {
  const first = Math.floor(Date.parse(koreanDay(now)) / DAY) % curiousIds.length;
  const strangers = [...curiousIds.slice(first), ...curiousIds.slice(0, first)];
  return [newcomersOwn, ...strangers].flatMap((id, at) => {
    const item = itemById(id, regionCode, now);
    return item ? [{ ...item, isToday: at === 1 }] : [];
  });
}

const quizNews = {
  title: 'O/X Quiz with Friends',
  description: 'Stand on O or X. Whoever is wrong falls through the floor!',
  imagePath: '/cdn/quiz/news.png',
  landingPath: `zumple://RoomList?gameId=${GAME_ID.QUIZ}&gameType=${GameType.Quiz}&isPink=true`,
};

const adventureNews = {
  title: 'Adventures',
  description: 'Race to the goal, or climb what your neighbours have built. Then build your own!',
  imagePath: '/cdn/maps/news_adventures.png',
  landingPath: 'zumple://GameList',
};

const drawNews = {
  title: '맵 만들기 재료 공모',
  description: '내가 그린 발판을 모두가 밟는다면? 그려서 보내 주세요!',
  imagePath: '/cdn/maps/news_drawings.png',
  landingPath: 'zumple://SubmitAsset',
};

const birthdayNews = {
  title: '첫 번째 생일 파티',
  description: '매일 선물, 룰렛, 그리고 누가 제일 많이 모았을까요?',
  imagePath: '/cdn/kuji/anniversary/news.png',
  landingPath: 'zumple://FirstAnniversary',
};

/** Games without a banner. A card that was closed comes back with the next week: it is the only way there. */
function gameNews(regionCode: string, now: number, events: readonly BannerKey[]): NoticeShopEntry[] {
  const text = (ko: string, en: string) => say({ ko, en }, regionCode);
  const week = Math.floor(now / (7 * DAY));
  const games = [
    {
      title: text('고양이 테니스', 'Cat tennis'),
      description: text(
        '매일 한 판은 공짜! 공을 몇 개까지 받아칠 수 있나요?',
        'One match a day is free. How many balls can you handle?',
      ),
      imagePath: '/cdn/cat_tennis/news.png',
      landingPath: 'zumple://CatTennis',
    },
    {
      title: text('스쿱 마켓', 'Scoop market'),
      description: text(
        '왼쪽, 오른쪽, 왼쪽! 손가락이 헷갈리기 전에 나눠 담아요.',
        'Left, right, left! Sort them before your thumbs get mixed up.',
      ),
      imagePath: '/cdn/categorize_game/news.png',
      landingPath: 'zumple://CategorizeGame',
    },
    // The Korean edition has banners for quiz and adventures, and asks its players for pictures for their maps.
    ...(regionCode === 'KR' ? [drawNews] : [quizNews, adventureNews]),
  ];
  const toCard = (game: (typeof games)[number], place: number) => ({
    ...game,
    id: 100 * week + place,
    landingType: LandingType.Link,
    updatedItemList: '',
  });
  // Its banner opens the presents of its days, not the party.
  const party = regionCode === 'KR' && events.includes('googlePlay') ? [toCard(birthdayNews, 99)] : [];
  return [...party, ...games.map(toCard)];
}

function shopNews(regionCode: string): NoticeShopEntry[] {
  const text = (ko: string, en: string) => say({ ko, en }, regionCode);
  return [
    {
      id: 1,
      title: text('간식이 말을 해요', 'Snacks that talk back'),
      description: text(
        "새 스티커 팩 '간식이 말했다'가 나왔어요.",
        'The new sticker pack Snack Talk is here.',
      ),
      imagePath: noticePicture(1),
      landingType: LandingType.InAppShop,
      landingPath: 'emoticon',
      updatedItemList: 'emoticon,avatar,inventory',
    },
  ];
}
