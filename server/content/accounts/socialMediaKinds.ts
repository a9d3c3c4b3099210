import type { SocialMediaKind } from '../../../src/api/records.ts';
import { SocialMediaId } from '../../../src/api/users/records.ts';

/** Their names are text keys. */
export const socialMediaKinds: readonly SocialMediaKind[] = (
  ['Tiktok', 'Youtube', 'Kakao', 'Discord'] as const
).map((name) => ({ id: SocialMediaId[name], name, imagePath: `/cdn/social/${name.toLowerCase()}.png` }));
