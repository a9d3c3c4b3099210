/** The name of the Firebase project: Google's emulator takes any. */
export const PROJECT = 'zumple-evening';

/** Where the app lies that was built for it. */
export const PAGES = '.expo/cloud';
