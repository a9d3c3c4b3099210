/** Built into every browser; the phones' package would only make the first page load more code. */
export const getRandomValues = (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes);
