import type { QuizTopic } from './QuizTopic.ts';

export const fidgets: QuizTopic = {
  name: { ko: '토뭉이 세상', en: 'Fidgets' },
  easy: [
    [
      'O',
      '부엉 박사는 부엉이다.',
      'Professor Hoo is an owl.',
      '공지에 숨은 비밀 코드를 속삭이면 좋아해요.',
      'Whisper to him the codes from the notices.',
    ],
    [
      'O',
      '이 퀴즈에서는 틀리면 아래로 떨어진다.',
      'Whoever is wrong in this quiz falls through the floor.',
      '다치지는 않아요. 폭신하거든요.',
      'It does not hurt. It is very soft down there.',
    ],
    [
      'X',
      '토뭉이는 혼자서도 거래할 수 있다.',
      'You can trade fidgets all by yourself.',
      '거래는 둘이서 해요.',
      'It takes two.',
    ],
    [
      'X',
      '꿀꺽이의 블랙홀은 토뭉이를 싫어한다.',
      'Gulp the black hole hates the taste of fidgets.',
      '아주 좋아해요. 배 속에 은하수가 있죠.',
      'He loves them. There is a galaxy in his tummy.',
    ],
  ],
  medium: [
    [
      'X',
      '토뭉이 뽑기 한 번은 1000 POP이다.',
      'One ordinary draw costs 1,000 POP.',
      '100 POP이에요.',
      'It costs 100.',
    ],
    [
      'O',
      '랜덤 박스에는 토뭉이가 열 개까지 들어간다.',
      'A mystery box holds up to ten fidgets.',
      '적어도 두 개는 넣어야 해요.',
      'And at least two.',
    ],
    [
      'O',
      '모모의 작업실에는 직접 그린 토뭉이를 보낸다.',
      "Momo's studio is for fidgets that you have drawn yourself.",
      '뽑히면 진짜 토뭉이가 돼요.',
      'The best of them come to life.',
    ],
    [
      'X',
      '달리기에서는 빨간불에 가장 빨리 뛰어야 한다.',
      'In our races, you run fastest at the red light.',
      '빨간불에 움직이면 처음으로 돌아가요!',
      'Move at red, and you are back at the start!',
    ],
  ],
  hard: [
    [
      'X',
      '계단 오르기의 하트는 열 개까지 모인다.',
      'The stair game gives you up to ten hearts.',
      '다섯 개까지예요.',
      'Five is the most.',
    ],
  ],
};
