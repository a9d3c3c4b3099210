import type { DayGameName } from '../../server/content/games/dayGames.ts';

type Presses = readonly (string | RegExp)[];

/**
 * Scenes of `npm run world` that are played on phones: the names of the buttons that are pressed there one after
 * another. A new game gets a line with a few presses, far enough that its first round runs. To play it alone, after the
 * new player who opens the app: `npx jest -c tests/phones/jest.config.cjs play -t 'new player|scene moles'`.
 */
export const playedScenes: Record<DayGameName, Presses> & Record<string, Presses> = {
  race: ['Start'],
  roam: ['leo'],
  quiz: ['Start the quiz', 'O'],
  'map-maker': ['Object', 'Castle', /^Event/, 'Game start point', 'Play'],
  tennis: ['Play'],
  snacks: ['Feed a bite'],
  'snack-shop': ['Play'],
  sorting: ['Play', 'To the left', 'To the right'],
  drawing: [],
  stairs: ['Start for a heart', 'Jump left'],
  ride: ['Star train'],
  birthday: ['Exchange', 'Start', 'Stop'],
  advent: [/playlist/, 'Door 8: today', 'Tap to open your gift!'],
  keys: ['Key exchange', 'Swap ten dull keys', 'Tap the key!'],
  semester: ['Photocard draw', 'Photocard A Ver.', 'Open photocard'],
  'party-days': [/^Day 1 Reward/, 'Daily Check-in', 'Confirm'],
  moles: ['Play', 'Hole 1', 'Hole 2'],
  // Two answers to gifts, and a present: an avatar, which can be put on at once.
  popular: ['Confirm', 'Confirm', 'Receive', 'Confirm', 'Done', /@mia/, 'Edit profile', 'Done'],
  postcards: ['My postcards', / wrote!$/, 'Collect', 'Confirm'],
};
