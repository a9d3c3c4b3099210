import { alone, type Scene } from '../Scene.ts';

export const snackScenes: Readonly<Record<string, Scene>> = {
  snacks: {
    about: 'in front of somebody hungry, with the free play of the day',
    route: 'Attendance',
    set: alone(),
  },
  'snack-shop': {
    about: 'in front of the snack shop, with the free play of the day',
    route: 'TycoonGame',
    set: alone(),
  },
  drawing: {
    about: 'in front of the board on which spells are drawn, with the free play of the day',
    route: 'DrawingGame',
    set: alone(),
  },
};
