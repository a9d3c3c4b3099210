import * as files from './files';

export const textFiles = Object.values(files);

type KeysOf<File> = File extends { en: infer English; ko: infer Korean }
  ? keyof English | keyof Korean
  : never;

/** Every key that a text file defines; a misspelt one does not compile. */
export type TextKey = KeysOf<(typeof textFiles)[number]>;
