import { useAuth } from '@/session';
import { ThemeColors } from './ThemeColors';

/** The colour of the season, or `fallback` while there is none. */
export const usePrimaryColor = (fallback: string = ThemeColors.primary): string =>
  useAuth((state) => state.homeData.appTheme.primaryColor) || fallback;
