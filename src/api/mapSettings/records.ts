import type { ServerTime } from '../records';

interface MapPicture {
  id: number;
  name: string;
  imagePath: string;
  width: number;
  height: number;
}

export type MapBackgroundImage = MapPicture;
/** One floor tile; the floor is a row of them. */
export type MapFloorImage = MapPicture;
/** A kind of object that stands on a map. */
export type MapPointKind = MapPicture;

export interface MapBackgroundMusic {
  id: number;
  name: string;
  musicPath: string;
  thumbnailPath: string;
}

export interface MapPedestalKind {
  id: number;
  name: string;
  backgroundImagePath: string;
  width: number;
  height: number;
}

export interface MapPedestal {
  /** 0 for a pedestal that was never saved. */
  id: number;
  mapSettingId: number;
  pedestalId: number;
  pedestal: MapPedestalKind;
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface MapPoint {
  /** 0 for a point that was never saved. */
  id: number;
  mapSettingId: number;
  pointId: number;
  point: MapPointKind;
  x: number;
  y: number;
  /** -1: nothing happens there; 0: the start; 1: a race's goal. */
  type: number;
}

/** The map of a game that a player made. */
export interface MapSetting {
  id: number;
  name: string;
  backgroundImage: MapBackgroundImage;
  floorImage: MapFloorImage;
  backgroundMusic: MapBackgroundMusic;
  updatedAt: ServerTime;
}

/** The map of a race, with everything that stands on it. */
export interface RaceMapSetting extends MapSetting {
  width: number;
  height: number;
  mapPedestals: MapPedestal[];
  mapPoints: MapPoint[];
  /** In seconds. */
  timeover: number;
  trafficLight: {
    backgroundImage: string;
    greenLightImage: string;
    yellowLightImage: string;
    redLightImage: string;
  };
  joystick: { imagePath: string };
  timeClock: { imagePath: string };
}
