import type { Lines } from '@/i18n/oneOf';

export const dodoLines: Lines = {
  ko: [
    '난 날개가 있는데 못 날아. 그래서 비눗방울이 부러워!',
    '내 모자도 한 번 태워 보냈어. 엽서가 왔지.',
    '비눗방울 안에서는 방귀 금지! 경험담이야.',
    '구름은 솜사탕 맛이 아니래. 실망이야.',
    '여행 가방은? 아, 주머니가 없구나.',
    '창가 자리로 줘! 전부 창가지만.',
    '돌아올 땐 꼭 뭘 물어 와. 내 거도!',
  ],
  en: [
    'I have wings and can’t fly. Bubbles: no wings, first class.',
    'I sent my hat up once. It wrote me a postcard.',
    'No burping inside the bubble. Ask me how I know.',
    'Clouds do not taste like cotton candy. I checked. Twice.',
    'Window seat, please! Oh. They are all window seats.',
    'Bring me something back! A snack. Or a moon.',
    'I would go myself, but who would guard my hat?',
  ],
};

export const starLines: Lines = {
  ko: [
    '위에서 우리 엄마 만나면 인사 전해 줘!',
    '낮에는 쉬는 날이야. 별도 쉬어야지.',
    '소원? 줄 서. 앞에 고양이 세 마리 있어.',
    '떨어진 거 아니야. 산책 나온 거야!',
    '달은 코를 골아. 비밀이야.',
    '반짝이는 거 힘들어. 해 볼래? 하나, 둘, 반짝!',
    '저 위 세 번째 별이 내 방이야. 좀 어질러져 있어.',
  ],
  en: [
    'If you meet my mum up there, say hi!',
    'I didn’t fall. I’m on holiday.',
    'A wish? Get in line. Three cats are before you.',
    'The moon snores. You didn’t hear it from me.',
    'Twinkling is hard work. Try it! One, two, blink!',
    'Third star on the left is my room. Don’t look, it’s a mess.',
    'Psst. Bubbles that wobble bring the best presents. Maybe.',
  ],
};
