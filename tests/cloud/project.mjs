/** The id of the Firebase project: the emulator accepts any. */
export const PROJECT = 'zumple-evening';

/** The folder of the app that is built for this project. */
export const PAGES = '.expo/cloud';
