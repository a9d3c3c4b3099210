import { memo } from 'react';
import type { RaceMapSetting } from '@/api/mapSettings';
import {
  CrowdView,
  MapPiece,
  MapView,
  pointPiece,
  racePedestalPiece,
  type CharacterPictures,
  type Crowd,
  type MapCamera,
  type RoomMember,
} from '@/features/platformer';

interface RaceMapProps {
  map: RaceMapSetting;
  camera: MapCamera;
  crowd: Crowd;
  members: readonly RoomMember[];
  ownUid: number;
  characters: CharacterPictures;
}

/** The way to the goal and everybody on it. Drawn anew only when somebody comes or leaves. */
export const RaceMap = memo(function RaceMap({ map, camera, ...players }: RaceMapProps) {
  return (
    <MapView camera={camera} backgroundImagePath={map.backgroundImage.imagePath} floor={map.floorImage}>
      {map.mapPoints.map((point) => (
        <MapPiece key={`point ${point.id}`} {...pointPiece(point)} />
      ))}
      {map.mapPedestals.map((pedestal) => (
        <MapPiece key={pedestal.id} {...racePedestalPiece(pedestal)} />
      ))}
      <CrowdView {...players} />
    </MapView>
  );
});
