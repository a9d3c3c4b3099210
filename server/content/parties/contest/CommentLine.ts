/** A computer player's comment on a contest entry, in both languages. */
export type CommentLine = readonly [uid: number, ko: string, en: string];
