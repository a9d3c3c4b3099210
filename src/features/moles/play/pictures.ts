import type { MoleGameCharacterInfo } from '@/api/moleGame';

type State = 'up' | 'pop' | 'hit';

/** All pictures that a hole can show, each once, and which of them shows whom. */
export interface CastPictures {
  all: readonly string[];
  frameOf: (character: MoleGameCharacterInfo, state: State) => number;
}

const pictureOf = (character: MoleGameCharacterInfo, state: State) =>
  ({ up: character.normalImage, pop: character.normalImageWithPop, hit: character.hitImage })[state];

export function castPictures(characters: readonly MoleGameCharacterInfo[]): CastPictures {
  const states = ['up', 'pop', 'hit'] as const;
  const all = [...new Set(characters.flatMap((one) => states.map((state) => pictureOf(one, state))))];
  return { all, frameOf: (character, state) => all.indexOf(pictureOf(character, state)) };
}
