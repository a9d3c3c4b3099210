import type { UserSocialMedia } from '@/api/records';

/** Somebody may pass off another one's page as their own: where there are links, viewers are warned. */
export const hasLinks = (list: readonly UserSocialMedia[] | undefined) =>
  !!list?.some(({ url }) => url !== '');
