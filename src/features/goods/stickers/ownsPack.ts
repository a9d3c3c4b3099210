import type { Auth } from '@/session';

export const ownsPack = ({ userEmoticonPacks }: Pick<Auth, 'userEmoticonPacks'>, packId: number) =>
  userEmoticonPacks.some(({ emoticonPack }) => emoticonPack.id === packId);
