import type { Words } from '../Words.ts';

/** What creators agree to before they hand something in. `<b>`, `<i>` and `<u>` make text bold, italic and underlined. */
export const disclaimer: readonly { title: Words; description: Words }[] = [
  {
    title: { en: 'Your own work', ko: '직접 만든 작품' },
    description: {
      en: '<b>Hand in only what you have drawn yourself.</b>\nCharacters from films, games, books or other artists cannot become fidgets, and neither can photos of other people.',
      ko: '<b>직접 그린 작품만 제출해 주세요.</b>\n영화, 게임, 책 또는 다른 작가의 캐릭터와 다른 사람의 사진은 토뭉이가 될 수 없어요.',
    },
  },
  {
    title: { en: 'What happens to it', ko: '작품은 이렇게 쓰여요' },
    description: {
      en: 'The drawing stays yours. You allow us to <u>show it in the game, to change its size and colours, and to give it to players as a fidget</u>.\nYour creator nickname is shown with it.',
      ko: '그림의 저작권은 여러분에게 있어요. 다만 저희가 작품을 <u>게임에 전시하고, 크기와 색을 다듬고, 플레이어에게 토뭉이로 나누어 주는 것</u>을 허락하게 돼요.\n크리에이터 닉네임이 작품과 함께 표시돼요.',
    },
  },
  {
    title: { en: 'The review', ko: '검토 과정' },
    description: {
      en: 'We look at every single drawing. <i>Not every drawing becomes a fidget.</i>\nYour contact details serve only to reach you about this one.',
      ko: '모든 작품을 하나하나 살펴봐요. <i>모든 작품이 토뭉이가 되는 것은 아니에요.</i>\n연락처는 이 작품에 대해 연락드릴 때만 사용해요.',
    },
  },
];
