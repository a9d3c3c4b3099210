import { chooseService } from '../chooseService';
import { firebase } from '../firebase';
import { crashReports as local } from './local';
import { createPhoneCrashReports } from './phone';

export const crashReports = chooseService('crash reports', firebase, createPhoneCrashReports, local);
