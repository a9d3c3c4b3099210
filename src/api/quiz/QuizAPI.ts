import { refusable } from '../asRefusal';
import { BaseAPI } from '../BaseAPI';
import type { QuizEndpoints } from './records';

export class QuizAPIHandler extends BaseAPI<QuizEndpoints> {
  readonly URL = '/quiz';

  getPlaysInfoOX = this.endpoint('GET /quiz/infoByRoomIdOX');
  createQuiz = this.idempotentEndpoint('POST /quiz/createQuiz', { isStart: true });
  /** Some back ends refuse a reward with an HTTP error. */
  rewardQuiz = refusable(this.idempotentEndpoint('POST /quiz/reward'));
  rewardMore = refusable(this.idempotentEndpoint('POST /quiz/rewardMore'));
}

export const QuizAPI = new QuizAPIHandler();
