import { getApps } from '@react-native-firebase/app';

/** The phone starts Firebase by itself when the app was built with the project's file. */
export const firebase = { name: 'FIREBASE_ANDROID or FIREBASE_IOS', isSet: getApps().length > 0 };
