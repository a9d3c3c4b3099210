import { chooseService } from '../chooseService';
import { cloud } from '../cloud';
import { push as local } from './local';
import { createPhonePush } from './phone';

export type { PushMessage } from './contract';

export const push = chooseService('push', cloud, createPhonePush, local);
