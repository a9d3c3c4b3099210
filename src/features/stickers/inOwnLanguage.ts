/** A sticker with words on it as the reader's own edition draws it: a friend may have sent it from the other one. */
export const inOwnLanguage = (path: string, regionCode: string): string =>
  path.replace(/(\/stickers\/\d+\/\d+_)(?:ko|en)(?=\.png$)/, `$1${regionCode === 'KR' ? 'ko' : 'en'}`);
