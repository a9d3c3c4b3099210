import { BaseAPI } from '../BaseAPI';
import type { QuizEndpoints } from './records';

export class QuizAPIHandler extends BaseAPI<QuizEndpoints> {
  readonly URL = '/quiz';

  getPlaysInfoOX = this.endpoint('GET /quiz/infoByRoomIdOX');
  createQuiz = this.paidEndpoint('POST /quiz/createQuiz');
  rewardQuiz = this.paidEndpoint('POST /quiz/reward');
  rewardMore = this.paidEndpoint('POST /quiz/rewardMore');
}

export const QuizAPI = new QuizAPIHandler();
