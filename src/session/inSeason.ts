import { auth } from './auth';

/** The name of a picture that is drawn for each season: `slot` is `slot_winter` while the home tab is dressed for winter. */
export const inSeason = (name: string) => `${name}_${auth.getState().homeData.appTheme.season}`;
