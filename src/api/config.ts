import { i18n } from '@/i18n';
import { API_URL, BACK_END_URL } from '@/platform/settings';

export {
  ASSET_CDN_URL,
  CS_EMAIL_GLOBAL,
  CS_EMAIL_KR,
  EVENT_CDN2_URL,
  EVENT_CDN_URL,
  IMAGE_CDN2_URL,
  IMAGE_CDN_URL,
  UPLOAD_CDN_URL,
} from '@/platform/settings';
export { API_URL };

/** The address of the staging back end. A build that uses it says so in its version label. */
export const STAGING_API_URL = process.env.EXPO_PUBLIC_STAGING_API_URL;

const isKorean = i18n.language === 'ko';
const page = (name: string) => `${BACK_END_URL}/pages/${name}?locale=${isKorean ? 'ko' : 'en'}`;

/** Where the app uploads players' pictures. */
export const IMAGE_API_URL = process.env.EXPO_PUBLIC_IMAGE_API_URL ?? `${API_URL}/images`;

export const TERMS_URL = isKorean
  ? (process.env.EXPO_PUBLIC_TERMS_URL_KR ?? page('terms'))
  : (process.env.EXPO_PUBLIC_TERMS_URL ?? page('terms'));
export const PRIVACY_POLICY_URL = isKorean
  ? (process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL_KR ?? page('privacy'))
  : (process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL ?? page('privacy'));
export const REFUND_POLICY_URL = isKorean
  ? (process.env.EXPO_PUBLIC_REFUND_POLICY_URL_KR ?? page('refund'))
  : (process.env.EXPO_PUBLIC_REFUND_POLICY_URL ?? page('refund'));
/** The guide exists in Korean only. */
export const CREATOR_GUIDE_URL = isKorean
  ? (process.env.EXPO_PUBLIC_CREATOR_GUIDE_URL_KR ?? page('creator-guide'))
  : 'Not available now';
export const COMMUNITY_GUIDELINE = process.env.EXPO_PUBLIC_COMMUNITY_GUIDELINE ?? page('community');

export const TIC_TOK_KOREA = process.env.EXPO_PUBLIC_TIC_TOK_KOREA ?? page('videos');
export const TIC_TOK_GLOBAL = process.env.EXPO_PUBLIC_TIC_TOK_GLOBAL ?? page('videos');
