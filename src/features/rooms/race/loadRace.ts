import { throwIfRefused } from '@/api/throwIfRefused';
import type { RaceMapSetting } from '@/api/mapSettings';
import { RoomsAPI } from '@/api/rooms';
import { loadCharacters, type CharacterPictures } from '@/features/rooms/platformer';

export interface LoadedRace {
  map: RaceMapSetting;
  characters: CharacterPictures;
}

export async function loadRace(gameId: number): Promise<LoadedRace> {
  const [{ mapSettingWithResources: map }, characters] = await Promise.all([
    throwIfRefused(RoomsAPI.getRoomMapSetting({ gameId })),
    loadCharacters(gameId),
  ]);
  return { map, characters };
}
