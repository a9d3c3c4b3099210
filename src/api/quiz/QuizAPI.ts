import { asRefusal } from '../asRefusal';
import { BaseAPI } from '../BaseAPI';
import type { QuizEndpoints } from './records';

export class QuizAPIHandler extends BaseAPI<QuizEndpoints> {
  readonly URL = '/quiz';
  private readonly reward = this.idempotentEndpoint('POST /quiz/reward');
  private readonly more = this.idempotentEndpoint('POST /quiz/rewardMore');

  getPlaysInfoOX = this.endpoint('GET /quiz/infoByRoomIdOX');
  createQuiz = this.idempotentEndpoint('POST /quiz/createQuiz', { isStart: true });
  /** Some back ends refuse a reward with an HTTP error. */
  rewardQuiz: typeof this.reward = (input, requestKey) => this.reward(input, requestKey).catch(asRefusal);
  rewardMore: typeof this.more = (input, requestKey) => this.more(input, requestKey).catch(asRefusal);
}

export const QuizAPI = new QuizAPIHandler();
