import { memo } from 'react';
import type { RaceMapSetting } from '@/api/mapSettings';
import {
  FigureView,
  MapPiece,
  MapView,
  NameLabel,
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

const NO_PICTURES = {};

/** The way to the goal and everybody on it, the player in front. Drawn anew only when somebody comes or leaves. */
export const RaceMap = memo(function RaceMap({
  map,
  camera,
  crowd,
  members,
  ownUid,
  characters,
}: RaceMapProps) {
  const inFrontLast = [...members].sort(
    (one, other) => Number(one.uid === ownUid) - Number(other.uid === ownUid),
  );
  return (
    <MapView camera={camera} backgroundImagePath={map.backgroundImage.imagePath} floor={map.floorImage}>
      {map.mapPoints.map((point) => (
        <MapPiece key={`point ${point.id}`} {...pointPiece(point)} />
      ))}
      {map.mapPedestals.map((pedestal) => (
        <MapPiece key={pedestal.id} {...racePedestalPiece(pedestal)} />
      ))}
      {inFrontLast.map((member) => (
        <FigureView
          key={`player ${member.uid}`}
          figure={member.uid === ownUid ? crowd.own : crowd.figureOf(member.uid)}
          pictures={characters[member.characterId] ?? NO_PICTURES}
        >
          <NameLabel member={member} />
        </FigureView>
      ))}
    </MapView>
  );
});
