import { PLAYS_A_DAY } from '../../../src/api/records.ts';
import { setHearts } from '../../areas/play/stairHearts.ts';
import { beginPlay } from '../../areas/shared/dayPlays.ts';
import { dayGames } from '../../content/games/dayGames.ts';
import { alone, type Scene } from '../Scene.ts';

export const arcadeScenes: Readonly<Record<string, Scene>> = {
  ...Object.fromEntries(
    Object.entries(dayGames).map(([name, { route }]) => [
      name,
      {
        about: `a player at the start of the game ${name}, with the free play of the day`,
        route,
        set: alone(),
      },
    ]),
  ),
  'tired-moles': {
    about: 'a player at the start of the game moles, with one play left today, which costs an ad',
    route: dayGames.moles.route,
    set: alone((store, { uid }) => {
      for (let play = 1; play < PLAYS_A_DAY; play += 1) beginPlay(store, uid, 'moles');
    }),
  },
  stairs: {
    about: 'a player at the start of the stairs game, with all hearts',
    route: 'StairGameHome',
    set: alone(),
  },
  heartless: {
    about: 'a player at the start of the stairs game, without hearts; the next one comes in 20 minutes',
    route: 'StairGameHome',
    set: alone((store, { uid }) => setHearts(store, uid, 0)),
  },
};
