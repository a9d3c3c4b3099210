import { SocialMediaId } from '../records';

/** Where each service's pages live; a link counts only when it begins with one of these. */
const hosts: Readonly<Record<number, readonly string[]>> = {
  [SocialMediaId.Tiktok]: ['tiktok.com', 'www.tiktok.com', 'vm.tiktok.com', 'vt.tiktok.com'],
  [SocialMediaId.Youtube]: ['youtu.be', 'youtube.com', 'www.youtube.com', 'm.youtube.com'],
  [SocialMediaId.Kakao]: ['open.kakao.com'],
  [SocialMediaId.Discord]: [
    'discord.gg',
    'www.discord.gg',
    'discord.com',
    'www.discord.com',
    'discordapp.com',
    'www.discordapp.com',
  ],
};

/** The name of a TikTok account, which players may type in place of a link. */
const ACCOUNT = /^@?[A-Za-z0-9_.]{1,28}[A-Za-z0-9_]$/;
const UNSAFE = /[\s<>"'\\]/;
const LONGEST = 300;

const bareText = (text: string) => text.trim().replace(/^https?:\/\//, '');

/** Nothing was typed, or nothing but the scheme: the player wants no link. */
export const isNoLink = (text: string) => bareText(text) === '';

/**
 * The page behind what a player has typed as their link, or nothing when it does not lead to the service that it
 * claims to be: other players open it with one tap.
 */
export function addressOfLink(service: number, text: string): string | undefined {
  const bare = bareText(text);
  if (bare.length > LONGEST || UNSAFE.test(bare)) return undefined;
  if (hosts[service]?.some((host) => bare.startsWith(`${host}/`))) return `https://${bare}`;
  const isAccount = service === SocialMediaId.Tiktok && ACCOUNT.test(bare) && bare === text.trim();
  return isAccount ? `https://www.tiktok.com/@${bare.replace('@', '')}` : undefined;
}
