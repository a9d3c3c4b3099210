import type { QuizTopic } from './QuizTopic.ts';

export const dinosaurs: QuizTopic = {
  name: { ko: '공룡과 옛날', en: 'Dinosaurs and long ago' },
  easy: [
    [
      'O',
      '트리케라톱스는 뿔이 세 개다.',
      'Triceratops had three horns.',
      "이름도 '뿔이 세 개 달린 얼굴'이라는 뜻이에요.",
      'The name means "three-horned face".',
    ],
    [
      'X',
      '사람은 티라노사우루스를 타고 다녔다.',
      'People used to ride on Tyrannosaurus.',
      '사람이 나타나기 6천만 년도 전에 사라졌어요.',
      'It was gone 60 million years before the first people.',
    ],
    [
      'O',
      '공룡은 알을 낳았다.',
      'Dinosaurs laid eggs.',
      '지금도 알 화석이 나와요.',
      'We still find some, turned to stone.',
    ],
    [
      'X',
      '공룡은 모두 집보다 컸다.',
      'Every dinosaur was bigger than a house.',
      '닭만 한 공룡도 있었어요.',
      'Some were no bigger than a chicken.',
    ],
    [
      'O',
      '티라노사우루스는 앞다리가 아주 짧았다.',
      'Tyrannosaurus had very short arms.',
      '박수 치기는 힘들었겠죠?',
      'Clapping must have been hard.',
    ],
  ],
  medium: [
    [
      'O',
      '새는 공룡의 후손이다.',
      'Birds come from dinosaurs.',
      '참새도 공룡 집안이에요!',
      'Every sparrow is a little one!',
    ],
    [
      'X',
      '매머드는 공룡이다.',
      'The mammoth was a dinosaur.',
      '털이 북슬북슬한 코끼리 친척이에요.',
      'It was a woolly cousin of the elephant.',
    ],
    [
      'X',
      '브라키오사우루스는 고기를 좋아했다.',
      'Brachiosaurus liked meat.',
      '긴 목으로 높은 나뭇잎을 먹었어요.',
      'It ate leaves from high up in the trees.',
    ],
    [
      'X',
      '도도새는 지금도 섬에서 산다.',
      'Dodos still live on their island.',
      '300년도 전에 사라졌어요. 도도의 교환소에만 있죠!',
      'They died out over 300 years ago. Ours only swaps fidgets!',
    ],
    [
      'O',
      '옛날 이집트 사람들은 고양이를 아꼈다.',
      'The ancient Egyptians adored cats.',
      '고양이 얼굴을 한 여신도 있었어요.',
      "They even had a goddess with a cat's head.",
    ],
  ],
  hard: [
    [
      'X',
      '하늘을 날던 익룡은 공룡이다.',
      'The flying pterosaurs were dinosaurs.',
      '가까운 친척이지만 공룡은 아니에요.',
      'They were close cousins, but no dinosaurs.',
    ],
    [
      'O',
      '공룡 똥도 화석이 된다.',
      'Dinosaur poo can turn to stone, too.',
      '무엇을 먹었는지 알 수 있어서 소중해요.',
      'It tells us what they had for dinner.',
    ],
    [
      'O',
      '벨로키랍토르는 깃털이 있었다.',
      'Velociraptor had feathers.',
      '크기도 칠면조만 했어요.',
      'And it was only as big as a turkey.',
    ],
    [
      'O',
      '상어는 나무보다 먼저 지구에 나타났다.',
      'There were sharks on Earth before there were trees.',
      '4억 년도 더 된 집안이에요.',
      'Their family is more than 400 million years old.',
    ],
  ],
};
