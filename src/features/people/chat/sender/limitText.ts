import { CHAT_LENGTH } from '@/api/chat/records';

const MOST_LINES = 5;

/** The text field after a change: one that has become too long loses its last letter. */
export const limitText = (changed: string) =>
  changed.length > CHAT_LENGTH || changed.split('\n').length > MOST_LINES ? changed.slice(0, -1) : changed;
