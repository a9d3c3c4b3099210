import { EVENT_CDN2_URL, EVENT_CDN_URL } from '@/api/config';
import { i18n } from '@/i18n';
import { isKoreanEdition } from '@/platform/locale/contract';

const folder = `${EVENT_CDN_URL}/wendlemoor/newSemester2025/adventCalendar`;

export const TODAY_ARROW = `${folder}/today_arrow.gif`;

const shared = { bgm: `${folder}/advent_bgm.mp3`, todayArrow: TODAY_ARROW };

const korean = {
  ...shared,
  title: `${EVENT_CDN2_URL}/wendlemoor/fourth/advent_title_${i18n.language}.png`,
  xButton: `${EVENT_CDN2_URL}/wendlemoor/fourth/xIcon.png`,
};
const others = {
  ...shared,
  title: `${EVENT_CDN2_URL}/wendlemoor/newSemester2025US/Title_DailyReward_${i18n.language}.png`,
  xButton: `${folder}/back_btn.png`,
};

/** The music and the pictures of an edition's calendar. */
export const getAdventResources = (regionCode: string) => ({
  ...(isKoreanEdition(regionCode) ? korean : others),
});
