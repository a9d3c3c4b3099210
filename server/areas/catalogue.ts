import type { SocialMediaKind } from '../../src/api/records.ts';
import type { AvatarInfo } from '../../src/api/users/records.ts';
import type { Goods } from '../store/Goods.ts';

export function findAvatar(id: number, _regionCode: string): AvatarInfo {
  return { id, name: `Avatar ${id}`, imagePath: `/cdn/avatars/${id}.png`, type: 0 };
}
const KINDS = ['Tiktok', 'Youtube', 'Kakao', 'Discord'];
export const socialMediaKinds: readonly SocialMediaKind[] = KINDS.map((name, at) => ({
  id: at + 1,
  name,
  imagePath: `/cdn/social/${name.toLowerCase()}.png`,
}));
export function findSocialMediaKind(id: number): SocialMediaKind {
  return socialMediaKinds[id - 1] ?? { id, name: '', imagePath: '' };
}
export function starterGoods(_regionCode: string): Goods {
  return { pop: 1500 };
}
