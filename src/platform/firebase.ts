import { getApps } from '@react-native-firebase/app';

/** Firebase starts automatically if the app was built with the configuration file of a Firebase project. */
export const firebase = { name: 'FIREBASE_ANDROID or FIREBASE_IOS', isSet: getApps().length > 0 };
