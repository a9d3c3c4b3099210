import { alone, type Scene } from '../Scene.ts';

export const snackScenes: Readonly<Record<string, Scene>> = {
  snacks: {
    about: 'a player at the start of the game snack time, with the free play of the day',
    route: 'Attendance',
    set: alone(),
  },
  'snack-shop': {
    about: 'a player at the start of the game snack shop, with the free play of the day',
    route: 'TycoonGame',
    set: alone(),
  },
  drawing: {
    about: 'a player at the start of the game in which spells are drawn, with the free play of the day',
    route: 'DrawingGame',
    set: alone(),
  },
};
