import type { Links } from './contract';
import { isSafeLink } from './isSafeLink';

export type { Links } from './contract';

export const links: Links = {
  async openLink(url) {
    if (!isSafeLink(url)) return false;
    if (/^mailto:/i.test(url)) location.href = url;
    else window.open(url, '_blank', 'noopener,noreferrer');
    return true;
  },
  openAppSettings: async () => false,
};
