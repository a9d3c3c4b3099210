import { log } from '../log';
import type { Analytics } from './contract';

export const analytics: Analytics = {
  logScreenView: (screenName) =>
    log('analytics', 'screen_view', { screen_name: screenName, screen_class: screenName }),
  logEvent: (name, parameters) => log('analytics', name, parameters),
};
