import { MoleGameCharacterType, type MoleGameCharacterInfo } from '@/api/moleGame/records';

/** `pop`: a monster that carries POP. */
type State = 'up' | 'pop' | 'hit';

/** All pictures that a hole can show, each once, and `frameOf`, which finds a character's picture among them. */
export interface MoleCharacterPictures {
  all: readonly string[];
  /** The pictures of hit friends: characters that the player should not hit. */
  hurt: readonly string[];
  frameOf: (character: MoleGameCharacterInfo, state: State) => number;
}

const pictureOf = (character: MoleGameCharacterInfo, state: State) =>
  ({ up: character.normalImage, pop: character.normalImageWithPop, hit: character.hitImage })[state];

export function characterPictures(characters: readonly MoleGameCharacterInfo[]): MoleCharacterPictures {
  const states = ['up', 'pop', 'hit'] as const;
  const all = [...new Set(characters.flatMap((one) => states.map((state) => pictureOf(one, state))))];
  const friends = characters.filter(({ type }) => type === MoleGameCharacterType.ZODAV);
  const hurt = [...new Set(friends.map(({ hitImage }) => hitImage))];
  return { all, hurt, frameOf: (character, state) => all.indexOf(pictureOf(character, state)) };
}
