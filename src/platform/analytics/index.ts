import { chooseService } from '../chooseService';
import { firebase } from '../firebase';
import { analytics as local } from './local';
import { createPhoneAnalytics } from './phone';

export const analytics = chooseService('analytics', firebase, createPhoneAnalytics, local);
