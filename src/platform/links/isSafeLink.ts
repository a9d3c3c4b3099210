const SAFE = /^(https?:\/\/[^\s/]|mailto:\S)/i;

/** True for pages and mails only. */
export function isSafeLink(url: string) {
  return SAFE.test(url);
}
