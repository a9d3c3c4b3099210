const LETTER = '[^\\s<>()[\\].,;:@"]';
const ADDRESS = new RegExp(`^(${LETTER}+(\\.${LETTER}+)*|".+")@(${LETTER}+\\.)+${LETTER}{2,}$`);

export const isEmailAddress = (text: string) => ADDRESS.test(text);
