import type { Words } from '../content/Words.ts';

/** Interviews with the players whose designs are in the game, by uid. A line that begins with "# " is a question. */
export const interviews: Readonly<Record<number, Words>> = {
  101: {
    ko: '# 왜 밤에만 그리나요?\n낮에는 색이 너무 시끄러워요. 밤이 되면 분홍이 제일 먼저 조용해집니다.\n# 꿀꿀이는 어떻게 태어났어요?\n라면을 기다리다가요. 3분이면 돼지 한 마리를 그릴 수 있어요.\n# 다음 작품은?\n잠 못 드는 유령이요. 이미 절반은 그렸는데 자꾸 벽을 통과해서 도망가요.',
    en: "# Why do you only draw at night?\nColours are too loud by day. Pink is the first to calm down after dark.\n# How was Piglet born?\nWhile I waited for noodles. Three minutes is exactly one pig.\n# What comes next?\nA ghost who can't sleep. It is half done, but it keeps leaving through the wall.",
  },
  102: {
    ko: '# 점 두 개의 비밀이 뭔가요?\n간격이에요. 멀면 순하고, 가까우면 장난꾸러기예요.\n# 여우는 왜 흥정을 하죠?\n제가 거래방에서 늘 지거든요. 대신 이겨 줄 친구가 필요했어요.\n# 한 마디 해 주세요.\n무엇이든 점을 찍어 보세요. 냉장고도 귀여워집니다.',
    en: '# What is the secret of two dots?\nThe gap. Wide is gentle, narrow is trouble.\n# Why does the fox haggle?\nBecause I lose every trade. I needed somebody to win for me.\n# Any advice?\nPut two dots on things. It works on fridges.',
  },
  103: {
    ko: '# 폭신함의 기준이 있나요?\n볼에 대 보고 눈이 감기면 합격이에요.\n# 토끼 이모티콘은 누구를 위한 건가요?\n시험 보는 동생을 위해 그렸어요. 동생은 붙었고, 토끼는 남았어요.\n# 뾰족한 건 정말 안 만들어요?\n선인장을 한 번 그렸는데, 결국 스웨터를 입혔습니다.',
    en: '# How soft is soft enough?\nHold it to your cheek. If your eyes close, it passes.\n# Who is the bunny pack for?\nMy little sister, before her exam. She passed, and the bunny stayed.\n# Do you really never draw spiky things?\nI drew a cactus once. It ended up in a sweater.',
  },
  104: {
    ko: '# 새벽에 우유를 마시나요?\n네, 판다랑 같이요. 판다는 누워서 마셔요.\n# 삐약이는 왜 하루 종일 말하나요?\n저희 집 알람이 삐약이예요. 끄는 법을 아직 못 찾았어요.\n# 가장 아끼는 그림은?\n아무것도 안 하는 판다요. 그리는 데 제일 오래 걸렸어요.',
    en: '# Do you really drink milk at dawn?\nYes, with a panda. The panda drinks lying down.\n# Why does the chick talk all day?\nIt is my alarm clock. I never found the button.\n# Your favourite drawing?\nThe panda doing nothing. It took the longest.',
  },
  113: {
    ko: '# 왜 개구리인가요?\n눈이 머리 위에 있잖아요. 모자를 씌우기 전까지는 완벽해요.\n# 그런데 곰은요?\n곰이 꽃을 들고 찾아왔어요. 거절할 수가 없었어요.\n# 다음에는 개구리로 돌아오나요?\n당연히 개구리죠.',
    en: '# Why frogs?\nTheir eyes are on top of their heads. Perfect, until you add a hat.\n# And the bear?\nHe came with a flower. I could not say no.\n# Will you go back to frogs?\nObviously.',
  },
};
