import type { Words } from '../../Words.ts';
import type { CommentLine } from './CommentLine.ts';
import { commentsOnGhost } from './commentsOnGhost.ts';

/**
 * The comments by entry, the oldest first, each with its author's uid. Of those by the entry's creator only the newest is shown,
 * at the top.
 */
const lines: Readonly<Record<number, readonly CommentLine[]>> = {
  1: commentsOnGhost,
  2: [
    [112, '튀김이들을 지켜 주세요', 'please guard the fries, thank you for your service'],
    [107, '브로콜리 먹기 싫었는데 이제 친구예요', 'i did not want to eat broccoli. now he is my friend'],
    [106, '그럼 더 못 먹겠네?', 'so now you can eat him even less?'],
    [107, '네 ㅎㅎ', 'yes :)'],
    [
      116,
      '누르면 알통이 나옵니다. 하루 세 번까지만요. 근육통이 있어서.',
      'Press him and he flexes. Three times a day, please. He gets sore.',
    ],
    [111, '도트로 이 근육을 표현하다니', 'the muscles. in PIXELS.'],
  ],
  3: [
    [101, '보리야!!!! 너무 잘생겼다', 'BARLEY!!! what a handsome boy'],
    [113, '내가 본 개 중에 제일 개다움', 'the most dog i have ever seen'],
    [
      102,
      '눈 크기가 다른 게 핵심이에요. 천재적입니다.',
      'The two eyes of different size. This is genius, I mean it.',
    ],
    [115, '하나는 윙크하는 거 아닐까요?', 'i think one of them is winking'],
    [114, '보리 보고 잠이 깼다', 'Barley woke me up. worth it'],
    [105, '오늘도 보리에게 한 표', "one more for Barley. that's a good boy"],
    [107, '다 보리한테 말해 줬어요. 꼬리 흔들었어요', 'i told him about all of you. he wagged'],
  ],
  4: [
    [114, '이 컵에 들어가서 자고 싶다', 'i would like to sleep in this mug'],
    [103, '색이 번진 곳이 꼭 김처럼 보여요', 'The way the colour runs looks just like steam.'],
    [104, '우유를 쏟아서 생긴 얼룩이에요. 비밀로 해 주세요', 'that is where i spilled the milk. do not tell'],
    [109, '마시면 보름달 되나요?', 'if i drink it all, is it a new moon?'],
  ],
  5: [
    [108, '수영장에서 뛰다가 혀에 맞음', 'ran at the pool. got the tongue'],
    [115, '모기 잡는 순간 너무 좋아요ㅋㅋ', 'the fly had it coming'],
    [113, '그 모기는 매일 새로 고용합니다', 'we hire a new fly every day. good pay, short contract.'],
    [112, '안전요원 채용 공고인가요', 'where do i apply'],
  ],
  6: [
    [107, '저도 이거 필요해요', 'i need one'],
    [109, '선생님 표정이 보인다', 'i can see the teacher’s face'],
    [108, '선생님이 "잘 그렸네. 숙제는?" 이라고 쓰셨어요', 'She wrote: nicely drawn. And the homework?'],
    [105, '공책 줄까지 그린 줄 알았는데 진짜 공책이네', 'wait, that is a real sheet from the exercise book?'],
    [116, '수학부터 먹는 점에서 지능이 느껴집니다', 'Eats maths first. Clearly intelligent.'],
    [111, '이게 1등 해야 함', 'this should win. for all of us'],
  ],
  7: [
    [106, '빵 동지!!!', 'BREAD FRIEND!!!'],
    [108, '식빵 선장이랑 친구죠?', 'does he know Captain Crust?'],
    [103, '바느질 간격이 완벽해요. 펠트 2밀리죠?', 'Those stitches! Two-millimetre felt?'],
    [112, '손가락에 반창고 여섯 개 붙였습니다', 'Two-millimetre felt and six plasters.'],
  ],
  8: [
    [115, '클로버들이 좋아합니다', 'the clovers say thank you'],
    [101, '누르지 말라니까 누르고 싶잖아요', 'you said do not press. so i pressed'],
    [110, '그래서 오늘 비가 왔군요...', 'so it was you. my laundry was outside'],
  ],
  9: [
    [107, '안에 누구 있어요!!', 'SOMEBODY IS IN THERE'],
    [104, '진주가 나를 봤다', 'the pearl looked at me'],
    [
      102,
      '진주도 비밀을 지키는 중이에요. 못 본 척해 주세요.',
      'The pearl is keeping a secret too. Please pretend you saw nothing.',
    ],
    [114, '입 무거운 친구 최고', 'the friend we all need'],
  ],
  10: [
    [112, '선장님!! 승선 허락해 주십쇼!', 'permission to come aboard, captain!'],
    [106, '허락한다. 단, 딸기잼은 두고 타라', 'granted. leave the jam on the pier.'],
    [109, '아침마다 항해 중', 'sailing every breakfast'],
  ],
  11: [
    [104, '나보다 많이 자는 존재가 있다니', 'somebody finally sleeps more than my cat'],
    [107, '깨웠어요 죄송해요', 'i woke it up. sorry'],
    [114, '괜찮아요. 어차피 낮잠 시간이었어요', 'no worries. it was nearly nap time anyway'],
    [111, '수면 모자까지 완벽', 'the little night cap!!'],
    [101, '밤에 그리고 낮에 보는 그림', 'drawn for daytime, loved at night'],
  ],
  12: [
    [103, '편지 오면 답장 꼭 할게요', 'When it arrives I will answer at once.'],
    [108, '성적표는 더 천천히 배달해 주세요', 'please deliver my school report even slower'],
    [105, '특급 배달: 3년. 일반 배달: 본 사람 없음', 'express: three years. standard: nobody knows yet.'],
    [102, '등껍질 안의 눈 두 개! 점 두 개!', 'Two little eyes inside the shell. Two dots!'],
  ],
  13: [
    [109, '못 본 척해 줄게', 'i see three leaves. three.'],
    [116, '신변 보호가 필요하시면 말씀하세요', 'Witness protection is available.'],
    [
      115,
      '고맙습니다. 그런데 경호원님이 초록색이라 더 눈에 띄어요',
      'thank you, but you are very green yourself',
    ],
  ],
  14: [
    [107, '병아리!!!', 'CHICK!!!'],
    [106, '스포일러 금지ㅋㅋㅋ', 'spoilers!! lol'],
    [109, '괜찮아요, 저도 깜짝 놀랐어요', 'all good, I was surprised too'],
    [110, '내일은 공룡이 나오길', 'hoping for a dinosaur tomorrow'],
  ],
  15: [
    [105, '안았다가 머리 섰어요. 후회 없음', 'hugged it. hair went up. no regrets'],
    [104, '번개까지 귀여우면 어떡해', 'even the lightning is cute??'],
    [111, '충전도 됩니다. 휴대폰 말고 기분이요', 'It charges things too! Not phones. Moods.'],
    [113, '기분 100퍼센트', 'mood: 100%'],
    [115, '투표 안 할 수가 없다', 'how could anyone not vote'],
  ],
  16: [
    [114, '이분이 제 스승입니다', 'my role model'],
    [101, '5분 뒤에 깨워 드릴까요?', 'shall I wake her in five minutes?'],
    [103, '여덟 번째 5분입니다', 'It is her eighth five minutes.'],
  ],
  17: [
    [108, '나도 방금 머리 띵함', 'brain freeze just from looking'],
    [110, '고구마는 따뜻해서 괜찮아요', 'my yam is safe'],
    [
      116,
      '뒤통수를 따뜻하게 해 주면 나아진답니다',
      'Press your tongue to the roof of your mouth. He has no mouth like that, sadly.',
    ],
  ],
  18: [
    [112, '누구세요? 고구마는 안 보이는데요', 'i see no yam here. just a gentleman'],
    [107, '고구마다!!', 'its a yam!!'],
    [110, '쉿!!!!', 'SHHH!!!!'],
  ],
  19: [
    [101, '백작님, 휴가 때 뵙겠습니다', 'Count, my ghost would like to visit'],
    [112, '양산은 레이스로 챙기세요', 'bring the umbrella with the lace'],
    [102, '콧수염 손질은 어떻게 하나요? 집게인데', 'how does he comb it? with those hands?'],
    [113, '아주 조심스럽게.', 'Very. Carefully.'],
    [106, '목소리가 들리는 그림', 'i can hear his voice'],
  ],
  20: [
    [106, '식빵 선장이 합석을 요청합니다', 'the captain asks to join for breakfast'],
    [114, '너무 밝아요. 다시 꺼 주세요', 'too bright. turn it off again'],
    [109, '한 번 더 누르면 5분 더 잘 수 있어요', 'let go and you get five more minutes'],
  ],
  21: [
    [105, '보기만 해도 여름이다', 'this tastes like summer'],
    [107, '씨 맞았어요', 'i got squirted'],
    [114, '그건 환영 인사예요', 'that means it likes you'],
  ],
};

export interface SeededComment {
  id: number;
  entry: number;
  uid: number;
  text: Words;
  likes: number;
}

/** Players' own comments get higher numbers: from 1,000,001 on. */
export const seededComments: readonly SeededComment[] = Object.entries(lines).flatMap(([entry, said]) =>
  said.map(([uid, ko, en], at) => ({
    id: Number(entry) * 1000 + at + 1,
    entry: Number(entry),
    uid,
    text: { ko, en },
    likes: (at * 37 + Number(entry) * 11) % 23,
  })),
);
