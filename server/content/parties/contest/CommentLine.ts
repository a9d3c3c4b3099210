/** Who says what, in both languages. */
export type CommentLine = readonly [uid: number, ko: string, en: string];
