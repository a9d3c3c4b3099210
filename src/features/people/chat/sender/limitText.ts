import { CHAT_LENGTH } from '@/api/chat/records';

const MOST_LINES = 5;

/** What the text field holds after a change: a text with too many letters or lines loses its last character. */
export const limitText = (changed: string) =>
  changed.length > CHAT_LENGTH || changed.split('\n').length > MOST_LINES ? changed.slice(0, -1) : changed;
