import { still } from '../kit/Picture.ts';
import { heartShape, sparkle } from '../kit/shapes.ts';
import { emojiToy } from '../kit/toys.ts';
import type { Recipes } from '../Recipe.ts';

/** The little toys in the lines of the settings menu and of the push preferences. */
const SIGNS = {
  notifications: '1f514',
  terms: '1f4dc',
  privacy: '1f510',
  email: '1f4e7',
  leave: '1f494',
  app: '1f4f1',
  blocked: '1f648',
  signOut: '1f6aa',
  contact: '1f48c',
  friendPush: '1f9f8',
  invitePush: '1f39f-fe0f',
  chatPush: '1f4ac',
} as const;

/** Decorates the page that asks for permission to send notifications. */
const messenger = still(
  480,
  440,
  '<ellipse cx="240" cy="392" rx="170" ry="26" fill="#6B3FA0" opacity=".12"/>',
  emojiToy('1f9f8', 210, 270, { size: 270 }),
  emojiToy('1f425', 378, 330, { size: 130 }),
  emojiToy('1f514', 372, 130, { size: 150, turn: 14 }),
  emojiToy('1f48c', 92, 128, { size: 118, turn: -12 }),
  heartShape(216, 60, 44, '#FF9AD0'),
  sparkle(290, 96, 40, '#FFD23F'),
  sparkle(60, 250, 32, '#FFD23F'),
);

export const accountRecipes: Recipes = {
  ...Object.fromEntries(
    Object.entries(SIGNS).map(([name, code]) => [
      `account/${name}.png`,
      () => still(120, 120, emojiToy(code, 60, 60, { size: 116 })),
    ]),
  ),
  'account/messenger.png': () => messenger,
};
