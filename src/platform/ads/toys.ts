import { inLanguage } from '../inLanguage';

export interface Toy {
  name: string;
  line: string;
  /** Backdrop, body, and the darker shade of the body. */
  colors: [backdrop: string, body: string, shade: string];
}

/** Made-up toys for the stand-in's ads. */
export const toys = (): Toy[] => [
  {
    name: inLanguage('Bouncy Bloop', '통통 블룹'),
    line: inLanguage('The jelly that never sits still!', '한시도 가만있지 못하는 젤리!'),
    colors: ['#FFE0A8', '#FF8A5C', '#E96B3C'],
  },
  {
    name: inLanguage('Moody Mochi', '변덕쟁이 모찌'),
    line: inLanguage('Squeeze it and it squeezes back.', '꼭 쥐면 너도 꼭 쥐어 줘요.'),
    colors: ['#C9F2E4', '#45C4A0', '#2A9F7E'],
  },
  {
    name: inLanguage('Captain Plop', '퐁당 선장'),
    line: inLanguage('Master of every bathtub on earth.', '세상 모든 욕조의 지배자.'),
    colors: ['#CFE3FF', '#5E8BFF', '#3D67DB'],
  },
];
