import { firebase } from './firebase';
import { WANTS_CLOUD } from './settings';

/** Whether Firebase keeps the live documents and sends the push messages, rather than the back end itself. */
export const cloud = WANTS_CLOUD
  ? { name: firebase.name, isSet: firebase.isSet }
  : { name: 'EXPO_PUBLIC_LIVE_URL=cloud', isSet: false };
