import { WANTS_CLOUD } from './settings';

/** The record that Firebase shows for a web app, as JSON. It is no secret: the access rules protect the data. */
export const FIREBASE_CONFIG = process.env.EXPO_PUBLIC_FIREBASE_CONFIG;

/** The setting that lets Firebase, not the back end, keep the live documents. */
export const cloud = WANTS_CLOUD
  ? { name: 'EXPO_PUBLIC_FIREBASE_CONFIG', isSet: !!FIREBASE_CONFIG }
  : { name: 'EXPO_PUBLIC_LIVE_URL=cloud', isSet: false };
