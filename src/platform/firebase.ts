import { getApps } from '@react-native-firebase/app';

/**
 * `isSet`: whether the app was built with the configuration file of a Firebase project; Firebase then starts by itself.
 * `name`: the settings that hold that file's path, for the log.
 */
export const firebase = { name: 'FIREBASE_ANDROID or FIREBASE_IOS', isSet: getApps().length > 0 };
