import { BaseAPI } from '../BaseAPI';
import type { QuizEndpoints } from './records';

export class QuizAPIHandler extends BaseAPI<QuizEndpoints> {
  readonly URL = '/quiz';

  getPlaysInfoOX = this.endpoint('GET /quiz/infoByRoomIdOX');
  createQuiz = this.onceEndpoint('POST /quiz/createQuiz');
  rewardQuiz = this.onceEndpoint('POST /quiz/reward');
  rewardMore = this.onceEndpoint('POST /quiz/rewardMore');
}

export const QuizAPI = new QuizAPIHandler();
