import type { DayGameName } from '../../server/content/games/dayGames.ts';

type Presses = readonly (string | RegExp)[];

/**
 * Scenes of `npm run world` that the phones' tests play, with the names of the buttons to press one after another. A new
 * game needs a line whose presses start its first round. To test only the scene `moles`:
 * `npx jest -c tests/phones/jest.config.cjs play -t 'new player|scene moles'`. The test "a new player …" opens the app.
 */
export const playedScenes: Record<DayGameName, Presses> & Record<string, Presses> = {
  race: ['Start'],
  // The other player on the map.
  roam: ['leo'],
  quiz: ['Start the quiz', 'O'],
  'map-maker': ['Object', 'Castle', /^Event/, 'Game start point', 'Play'],
  tennis: ['Play'],
  snacks: ['Feed a bite'],
  'snack-shop': ['Play'],
  sorting: ['Play', 'To the left', 'To the right'],
  // Begins with a drawn line, not with a button: only its screen is opened.
  drawing: [],
  stairs: ['Start for a heart', 'Jump left'],
  ride: ['Star train'],
  birthday: ['Exchange', 'Start', 'Stop'],
  advent: [/playlist/, 'Door 8: today', 'Tap to open your gift!'],
  keys: ['Key exchange', 'Swap ten dull keys', 'Tap the key!'],
  semester: ['Photocard draw', 'Photocard A Ver.', 'Open photocard'],
  'party-days': [/^Day 1 Reward/, 'Daily Check-in', 'Confirm'],
  moles: ['Play', 'Hole 1', 'Hole 2'],
  // Closes two friends' answers to the player's gifts, then accepts a gift: an avatar, which the player puts on at once.
  popular: ['Confirm', 'Confirm', 'Receive', 'Confirm', 'Done', /@mia/, 'Edit profile', 'Done'],
  postcards: ['My postcards', / wrote!$/, 'Collect', 'Confirm'],
};
