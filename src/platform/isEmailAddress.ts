const LETTER = '[^\\s<>()[\\].,;:@"]';
const ADDRESS = new RegExp(`^(${LETTER}+(\\.${LETTER}+)*|".+")@(${LETTER}+\\.)+${LETTER}{2,}$`);

export const isEmailAddress = (text: string) => ADDRESS.test(text);

/**
 * Removes the space that a phone's keyboard adds after a suggested word: with it, the address would count as wrong. A quoted
 * name may contain spaces, so an address that begins with a quote keeps them.
 */
export const trimEmailAddress = (typed: string) => (typed.startsWith('"') ? typed : typed.trim());
