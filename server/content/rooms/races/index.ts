import { GAME_ID } from '../../../../src/api/games/records.ts';
import type { MapPedestal, MapPoint, RaceMapSetting } from '../../../../src/api/mapSettings/records.ts';
import { GOAL_SIZE } from '../../../../src/api/plays/protocol.ts';
import { koreanTime } from '../../../store/Clock.ts';
import { textFor, type Words } from '../../Words.ts';
import { dessert, seaside, short, snow } from './courses.ts';
import { STEP_WIDTHS, type RaceCourse } from './RaceCourse.ts';

interface Race {
  /** The file names of the race's pictures begin with this. */
  look: string;
  name: Words;
  course: RaceCourse;
}

const races: Readonly<Record<number, Race>> = {
  [GAME_ID.DESSERT]: { look: 'dessert', name: { ko: '디저트 언덕', en: 'Dessert Hill' }, course: dessert },
  [GAME_ID.CHRISTMAS]: { look: 'snow', name: { ko: '눈꽃 산', en: 'Snowy Mountain' }, course: snow },
  [GAME_ID.SEASIDE]: { look: 'seaside', name: { ko: '바닷가', en: 'Seaside' }, course: seaside },
};

/** In seconds. The countdown pauses while the traffic light is red. */
const TIME_TO_RUN = 90;
const STEP_HEIGHT = 60;
const FLOOR_SIZE = 400;
const START_SIZE = 120;

const picture = (file: string) => `/cdn/races/${file}`;

/** `isShort`: a very short course, for testers. */
export const raceCourse = (gameId: number, isShort = false): RaceCourse | undefined =>
  races[gameId] && (isShort ? short : races[gameId].course);

/** A race's map as apps read it. */
export function raceMap(gameId: number, regionCode: string, isShort = false): RaceMapSetting | undefined {
  const race = races[gameId];
  const course = raceCourse(gameId, isShort);
  if (!race || !course) return;
  const { look } = race;
  const name = textFor(race.name, regionCode);
  const kinds = Object.entries(STEP_WIDTHS).map(([size, width], at) => ({
    id: at + 1,
    name,
    backgroundImagePath: picture(`${look}_step_${size}.png`),
    width,
    height: STEP_HEIGHT,
  }));
  const mapPedestals = course.steps.flatMap(({ x, y, size }, at): MapPedestal[] => {
    const pedestal = kinds.find(({ width }) => width === STEP_WIDTHS[size]);
    if (!pedestal) return [];
    const { id: pedestalId, width, height } = pedestal;
    return [{ id: at + 1, mapSettingId: gameId, pedestalId, pedestal, x, y, width, height }];
  });
  const point = (type: number, file: string, size: number, place: { x: number; y: number }): MapPoint => ({
    id: type + 1,
    mapSettingId: gameId,
    pointId: type + 1,
    point: { id: type + 1, name, imagePath: picture(file), width: size, height: size },
    ...place,
    type,
  });
  return {
    id: gameId,
    name,
    width: course.width,
    height: course.height,
    backgroundImage: {
      id: gameId,
      name,
      imagePath: picture(`${look}_background.jpg`),
      width: 1200,
      height: 1800,
    },
    floorImage: {
      id: gameId,
      name,
      imagePath: picture(`${look}_floor.png`),
      width: FLOOR_SIZE,
      height: FLOOR_SIZE,
    },
    backgroundMusic: { id: gameId, name, musicPath: picture('race_bgm.mp3'), thumbnailPath: '' },
    updatedAt: koreanTime(0),
    mapPedestals,
    mapPoints: [
      point(0, 'start.png', START_SIZE, course.start),
      point(1, `${look}_goal.png`, GOAL_SIZE, course.goal),
    ],
    timeover: TIME_TO_RUN,
    trafficLight: {
      backgroundImage: picture('light_box.png'),
      greenLightImage: picture('light_green.png'),
      yellowLightImage: picture('light_yellow.png'),
      redLightImage: picture('light_red.png'),
    },
    joystick: { imagePath: picture('joystick.png') },
    timeClock: { imagePath: picture('clock.png') },
  };
}
