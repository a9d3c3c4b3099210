import { QuizAPI } from '@/api/quiz';
import { quizLength } from '@/api/quiz/protocol';
import type { QuizPlayInfo } from '@/api/quiz/records';
import { throwIfRefused } from '@/api/throwIfRefused';
import type { PlayRequests } from '@/features/rooms/platformer';
import { live } from '@/platform/live';

export const quizRequests: PlayRequests<QuizPlayInfo> = {
  create: (input) => QuizAPI.createQuiz(input),
  load: async (roomId) => (await throwIfRefused(QuizAPI.getPlaysInfoOX({ roomId }))).playInfo,
  isOver: ({ startedAt, waitTime, playQuizList }) =>
    live.now() >= startedAt + quizLength(waitTime, playQuizList.length),
};
