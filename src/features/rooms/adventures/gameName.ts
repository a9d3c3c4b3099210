import type { GameInfo } from '@/api/games/records';
import { i18n } from '@/i18n';

/** An adventure that was never saved has no name yet. */
export const gameName = ({ name, user }: Pick<GameInfo, 'name' | 'user'>): string =>
  name || i18n.t('UserNameAndAdventure', { name: user?.username ?? '' });
