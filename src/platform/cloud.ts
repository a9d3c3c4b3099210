import { firebase } from './firebase';
import { WANTS_CLOUD } from './settings';

/**
 * `isSet`: whether Firebase, not the back end, keeps the live documents and sends the push messages.
 * `name`: the setting that is missing if not, for the log.
 */
export const cloud = WANTS_CLOUD
  ? { name: firebase.name, isSet: firebase.isSet }
  : { name: 'EXPO_PUBLIC_LIVE_URL=cloud', isSet: false };
