import type { SocialMediaKind } from '../../../src/api/records.ts';
import { SocialMediaId } from '../../../src/api/users/records.ts';

/** The networks to which a profile can link. The app looks up the text to show by `name`. */
export const socialMediaKinds: readonly SocialMediaKind[] = (
  ['Tiktok', 'Youtube', 'Kakao', 'Discord'] as const
).map((name) => ({ id: SocialMediaId[name], name, imagePath: `/cdn/social/${name.toLowerCase()}.png` }));
