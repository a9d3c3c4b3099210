/** Every browser has it; the phones' package would make the start larger. */
export const getRandomValues = (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes);
