import { throwIfRefused } from '@/api/throwIfRefused';
import { GamesAPI } from '@/api/games';

/** The pictures of each character, by its number and the names of the motions. */
export type CharacterPictures = Readonly<Record<number, Readonly<Record<string, string>>>>;

export async function loadCharacters(gameId: number): Promise<CharacterPictures> {
  const { charactersWithMotions } = await throwIfRefused(GamesAPI.getCharactersWithMotions({ gameId }));
  return Object.fromEntries(
    charactersWithMotions.map(({ id, characterMotions }) => [
      id,
      Object.fromEntries(characterMotions.map(({ name, imagePath }) => [name, imagePath])),
    ]),
  );
}
