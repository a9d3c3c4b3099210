import { WANTS_CLOUD } from './settings';

/** The web app's settings from the Firebase console, as JSON. They are no secret: the access rules protect the data. */
export const FIREBASE_CONFIG = process.env.EXPO_PUBLIC_FIREBASE_CONFIG;

/** Whether Firebase, not the back end, keeps the live documents. If not, the log names the missing setting. */
export const cloud = WANTS_CLOUD
  ? { name: 'EXPO_PUBLIC_FIREBASE_CONFIG', isSet: !!FIREBASE_CONFIG }
  : { name: 'EXPO_PUBLIC_LIVE_URL=cloud', isSet: false };
