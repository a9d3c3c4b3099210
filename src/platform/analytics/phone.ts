import { getAnalytics, logEvent } from '@react-native-firebase/analytics';
import type { Analytics } from './contract';

const send: Analytics['logEvent'] = (name, parameters) => logEvent(getAnalytics(), name, parameters);

export const createPhoneAnalytics = (): Analytics => ({
  logScreenView: (screenName) => send('screen_view', { screen_name: screenName, screen_class: screenName }),
  logEvent: send,
});
