import type { ThemeResource } from './boardTheme';

/** Pictures in place of the board's plain look; what is missing is drawn plainly. */
export type BoardImages = Partial<Record<ThemeResource, string>>;

/** Of the lines and the names on a dressed board. */
export interface BoardColors {
  tradeBoardBorderColor?: string;
  nicknameColor?: string;
  usernameColor?: string;
}
