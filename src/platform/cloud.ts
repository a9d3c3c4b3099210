import { firebase } from './firebase';
import { WANTS_CLOUD } from './settings';

/** The setting that lets Firebase, not the back end, keep the live documents and send the push messages. */
export const cloud = WANTS_CLOUD
  ? { name: firebase.name, isSet: firebase.isSet }
  : { name: 'EXPO_PUBLIC_LIVE_URL=cloud', isSet: false };
