import { put, row, stairs, step, walkway, type World, type WorldPiece } from './worldKit.ts';

const times = <Result>(count: number, make: (at: number) => Result) =>
  Array.from({ length: count }, (_, at) => make(at));

/** Steps along the outline of a heart; two friends climb it on either side and meet in its dip. */
const heart = (x: number, y: number, size: number, count: number) =>
  times(count, (at) => {
    const turn = (at / count) * 2 * Math.PI + Math.PI;
    const right = 16 * Math.sin(turn) ** 3;
    const up = 13 * Math.cos(turn) - 5 * Math.cos(2 * turn) - 2 * Math.cos(3 * turn) - Math.cos(4 * turn);
    return step('strawberry', x + right * size, y + up * size, 130);
  });

const heartInTheSky: World = {
  makers: { KR: 218, US: 324 },
  name: { ko: '하늘에 뜬 하트', en: 'Sky Heart' },
  description: {
    ko: '한 명은 왼쪽, 한 명은 오른쪽! 하트 가운데서 케이크 먹어요.',
    en: 'You take the left side, I take the right. Cake is where we meet!',
  },
  cover: 1,
  background: 8,
  floor: 6,
  music: 5,
  steps: [
    ...stairs('jelly', { x: 640, y: 130 }, { x: 1700, y: 530 }, 7, 160),
    ...stairs('jelly', { x: 1540, y: 670 }, { x: 1000, y: 1010 }, 4, 170),
    ...heart(1000, 1900, 45, 36),
    ...walkway('rainbow', 850, 2150, 300),
  ],
  things: [
    put('cake', 1000, 2150),
    ...row('teddy', [900, 1100], 2150),
    ...row('balloon', [560, 1440], 2460),
    put('strawberry', 1000, 1800),
    ...row('strawberry', [860, 1140], 1950),
    put('strawberry', 1000, 1960),
    put('sign_up', 520, 0),
    ...row('tulip', [820, 900, 980], 0),
    put('cupcake', 1400, 0),
    put('lollipop', 1620, 0),
    put('icecream', 1800, 0),
  ],
};

/** The notes of “Twinkle, Twinkle, Little Star”: how high the step of each one is. */
const TUNE = [0, 0, 4, 4, 5, 5, 4, 3, 3, 2, 2, 1, 1, 0];
const line = (y: number, isBack: boolean) =>
  TUNE.map((note, at) => step('piano', isBack ? 1800 - at * 123 : 200 + at * 123, y + note * 32, 110));

const pianoStairs: World = {
  makers: { KR: 223, US: 320 },
  name: { ko: '발끝으로 반짝', en: 'Twinkle Toes' },
  description: {
    ko: '계단이 악보예요. 밟으면서 노래해요! 꼭대기는 무대랍니다.',
    en: 'The steps are the notes. Hum along! The stage is at the top.',
  },
  cover: 8,
  background: 5,
  floor: 7,
  music: 7,
  steps: [
    ...line(120, false),
    ...stairs('wood', { x: 1880, y: 260 }, { x: 1880, y: 500 }, 3, 120),
    ...line(600, true),
    ...stairs('wood', { x: 120, y: 740 }, { x: 120, y: 980 }, 3, 120),
    ...line(1080, false),
    ...stairs('wood', { x: 1880, y: 1220 }, { x: 1880, y: 1460 }, 3, 120),
    ...line(1560, true),
    ...stairs('wood', { x: 120, y: 1700 }, { x: 120, y: 1940 }, 3, 120),
    ...stairs('rainbow', { x: 330, y: 2060 }, { x: 700, y: 2380 }, 4, 150),
    ...walkway('candycane', 800, 2480, 600),
  ],
  things: [
    put('trophy', 1100, 2480),
    ...row('duck', [900, 990, 1210, 1300], 2480),
    put('star', 860, 2720),
    put('star', 1100, 2780),
    put('star', 1340, 2720),
    put('sign_right', 420, 0),
    put('sign_left', 1700, 700),
    put('sign_right', 330, 1180),
    put('sign_left', 1700, 1660),
    put('moon', 1700, 2300),
    put('carousel', 1300, 0),
  ],
};

const FLOOR_HEIGHT = 330;
const blockFloor = (at: number) => [
  ...walkway('blocks', 500, at * FLOOR_HEIGHT, 1000),
  step('wood', at % 2 ? 640 : 1360, at * FLOOR_HEIGHT + 165, 200),
];

const blockHouse: World = {
  makers: { KR: 208, US: 308 },
  name: { ko: '블록 아파트 7층', en: 'Block House' },
  description: {
    ko: '층마다 누가 사는지 구경하세요. 옥상에 성이 있어요!',
    en: 'A different neighbour lives on each floor. Guess who has the roof?',
  },
  cover: 4,
  background: 2,
  floor: 2,
  music: 2,
  steps: [
    ...stairs('blocks', { x: 420, y: 120 }, { x: 420, y: 230 }, 2, 150),
    ...times(7, (at) => blockFloor(at + 1)).flat(),
    ...walkway('blocks', 500, 8 * FLOOR_HEIGHT, 1000),
  ],
  things: [
    put('house', 1200, 0),
    put('tree', 1700, 0),
    ...row('sunflower', [700, 800], 0),
    // From floor to floor: a baker, a gardener, a duck, somebody who sleeps all day, a pilot, a snowman and a king.
    put('cake', 700, 330),
    put('cupcake', 850, 330),
    put('icecream', 1000, 330),
    ...row('tulip', [900, 980], 660),
    put('cactus', 1100, 660),
    put('butterfly', 1000, 800),
    put('fountain', 900, 990),
    ...row('duck', [1060, 1140], 990),
    put('teddy', 1000, 1320),
    put('moon', 860, 1440),
    put('rocket', 900, 1650),
    put('star', 1040, 1800),
    ...row('snowman', [900, 1050], 1980),
    put('crown', 900, 2310),
    put('trophy', 1000, 2310),
    put('present', 1100, 2310),
    put('castle', 1000, 2640),
    ...row('balloon', [700, 1300], 2700),
  ],
};

/** Steps in a circle: the gondolas of a Ferris wheel. */
const wheel = (x: number, y: number, radius: number, count: number, width: number): WorldPiece[] =>
  times(count, (at) => {
    const turn = (at / count) * 2 * Math.PI;
    return step('jelly', x + radius * Math.sin(turn), y - radius * Math.cos(turn), width);
  });

const fair: World = {
  makers: { KR: 217, US: 318 },
  name: { ko: '해 질 녘 놀이공원', en: 'Fair at Dusk' },
  description: {
    ko: '대관람차 두 개를 타고 무지개까지! 줄은 안 서도 돼요.',
    en: 'Up one big wheel, up the next, then over the rainbow. No queue!',
  },
  cover: 8,
  background: 5,
  floor: 6,
  music: 5,
  steps: [
    ...stairs('candycane', { x: 640, y: 120 }, { x: 1180, y: 280 }, 3, 200),
    ...wheel(1400, 870, 480, 22, 140),
    ...stairs('candycane', { x: 1180, y: 1430 }, { x: 860, y: 1430 }, 2, 200),
    ...wheel(640, 1900, 400, 18, 130),
    ...stairs('rainbow', { x: 820, y: 2400 }, { x: 1260, y: 2520 }, 3, 150),
    ...walkway('rainbow', 1360, 2620, 600),
  ],
  things: [
    put('wheel', 1400, 740),
    put('wheel', 640, 1770),
    put('carousel', 1000, 0),
    put('tent', 1780, 0),
    put('icecream', 1290, 0),
    put('tent', 90, 0),
    put('balloon', 330, 700),
    put('balloon', 820, 920),
    put('balloon', 1300, 1800),
    put('balloon', 1700, 2000),
    put('rainbow', 1600, 2620),
    put('crown', 1820, 2620),
    put('trophy', 1390, 2620),
  ],
};

const COUNTDOWN = 10;
const stage = (at: number) => 160 + at * 250;
const starsOf = (at: number) => COUNTDOWN - at;
const lengthOf = (at: number) => Math.max(120, starsOf(at) * 78);
const middleOf = (at: number) => 1000 + (at % 2 ? 90 : -90);

const countdown: World = {
  makers: { KR: 220, US: 315 },
  name: { ko: '달까지 열 걸음', en: 'Moon in Ten' },
  description: {
    ko: '별을 세면서 올라가요. 하나 남으면 달이에요! 점점 좁아져요.',
    en: 'Count the stars as you climb. One left? Then you are at the moon.',
  },
  cover: 5,
  background: 9,
  floor: 7,
  music: 6,
  steps: [
    ...times(COUNTDOWN, (at) =>
      walkway('ice', middleOf(at) - lengthOf(at) / 2, stage(at), lengthOf(at)),
    ).flat(),
    ...times(COUNTDOWN - 1, (at) =>
      step('cloud', middleOf(at) + (at % 2 ? -1 : 1) * (lengthOf(at + 1) / 2 + 40), stage(at) + 125, 120),
    ),
  ],
  things: [
    ...times(COUNTDOWN, (at) =>
      times(starsOf(at), (star) =>
        put('star', middleOf(at) + (star - (starsOf(at) - 1) / 2) * 76, stage(at)),
      ),
    ).flat(),
    put('moon', middleOf(9), stage(9) + 110),
    put('rocket', 1750, 0),
    put('rocket', 240, 1300),
    put('sign_up', 480, 0),
  ],
};

/** A storey of the lighthouse: red or white by turns, and the higher the narrower. */
function storey(at: number): WorldPiece[] {
  const [y, length] = [360 + at * 340, 600 - at * 40];
  const side = at % 2 ? -1 : 1;
  const band = at % 2 ? 'snow' : 'candycane';
  return [
    ...walkway(band, 1480 - length / 2, y, length),
    step('wood', 1480 + side * (length / 2 - 60), y + 170, 120),
  ];
}

const lighthouse: World = {
  makers: { KR: 213, US: 301 },
  name: { ko: '꼬마 선장의 등대', en: 'Lighthouse Hop' },
  description: {
    ko: '부두를 지나 등대 꼭대기로! 불이 꺼지면 해님이 대신 켜요.',
    en: 'Along the pier, then up and up. The lamp broke, so we use the sun.',
  },
  cover: 3,
  background: 4,
  floor: 4,
  music: 3,
  steps: [
    ...walkway('wood', 460, 110, 600),
    step('wood', 1160, 230, 160),
    ...times(6, storey).flat(),
    // An island to rest on, to the left of the way up.
    ...stairs('wood', { x: 1010, y: 1540 }, { x: 790, y: 1500 }, 2, 150),
    ...walkway('grass', 260, 1460, 420),
    ...walkway('wood', 1160, 2400, 640),
    ...walkway('snow', 1330, 2540, 300),
  ],
  things: [
    put('sun', 1480, 2540),
    ...row('duck', [620, 720, 820], 110),
    ...row('palm', [110, 1880], 0),
    put('palm', 360, 1460),
    put('present', 480, 1460),
    put('tent', 580, 1460),
    put('sign_left', 1330, 1380),
    put('sign_up', 1700, 360),
    put('crown', 1240, 2400),
  ],
};

const butterflyTrail: World = {
  makers: { KR: 212, US: 310 },
  name: { ko: '나비를 따라와', en: 'Butterfly Way' },
  description: {
    ko: '표지판은 거짓말쟁이! 나비가 나는 쪽이 맞는 길이에요.',
    en: 'The signs tell fibs. The butterflies never do.',
  },
  cover: 7,
  background: 6,
  floor: 2,
  music: 2,
  steps: [
    ...stairs('honey', { x: 700, y: 130 }, { x: 920, y: 260 }, 2, 180),
    ...walkway('grass', 1000, 390, 500),
    // The sign points to the right, but that way ends at a duck.
    ...stairs('honey', { x: 1640, y: 520 }, { x: 1640, y: 650 }, 2, 150),
    ...walkway('choco', 1700, 780, 260),
    ...stairs('honey', { x: 900, y: 530 }, { x: 480, y: 800 }, 3, 150),
    ...walkway('grass', 60, 930, 500),
    ...stairs('honey', { x: 110, y: 1070 }, { x: 110, y: 1330 }, 3, 140),
    ...walkway('choco', 40, 1460, 260),
    ...stairs('honey', { x: 680, y: 1060 }, { x: 1100, y: 1320 }, 3, 150),
    ...walkway('grass', 1220, 1450, 500),
    ...stairs('honey', { x: 1800, y: 1590 }, { x: 1860, y: 1850 }, 3, 140),
    ...walkway('choco', 1680, 1980, 260),
    ...stairs('honey', { x: 1140, y: 1590 }, { x: 720, y: 1980 }, 4, 140),
    ...walkway('grass', 300, 2110, 360),
    ...stairs('honey', { x: 760, y: 2240 }, { x: 900, y: 2370 }, 2, 140),
    ...walkway('rainbow', 960, 2500, 500),
  ],
  things: [
    put('sign_right', 1400, 390),
    put('butterfly', 1060, 520),
    put('butterfly', 700, 800),
    put('duck', 1830, 780),
    put('sign_up', 240, 930),
    put('butterfly', 560, 1080),
    put('butterfly', 860, 1300),
    put('duck', 170, 1460),
    put('sign_right', 1620, 1450),
    put('butterfly', 1260, 1590),
    put('butterfly', 900, 1930),
    put('duck', 1810, 1980),
    put('butterfly', 640, 2250),
    put('butterfly', 830, 2520),
    ...row('sunflower', [1040, 1140], 2500),
    put('fountain', 1280, 2500),
    put('butterfly', 1280, 2690),
    put('mushroom', 520, 0),
    put('tree', 1500, 0),
    put('fir', 1750, 0),
  ],
};

/** A level of the mountain, and the step up to the next level: at the right end or the left, by turns. */
function layer(at: number): WorldPiece[] {
  const [y, length] = [150 + at * 300, 1500 - at * 165];
  const side = at % 2 ? -1 : 1;
  return [
    ...walkway('snow', 1080 - length / 2, y, length),
    step('ice', 1080 + side * (length / 2 - 70), y + 150, 140),
  ];
}

const snowMountain: World = {
  makers: { KR: 210, US: 302 },
  name: { ko: '눈사람들의 산', en: 'Mount Mallow' },
  description: {
    ko: '왼쪽, 오른쪽, 지그재그로 올라가요. 산속 동굴에 선물이 있어요!',
    en: 'Left, right, left, right, top! Say hello to the bear in the cave.',
  },
  cover: 2,
  background: 7,
  floor: 3,
  music: 4,
  steps: [...times(8, layer).flat(), ...walkway('snow', 960, 2550, 260)],
  things: [
    put('snowman', 600, 150),
    ...row('fir', [900, 1060], 150),
    put('fir', 1500, 450),
    put('snowman', 1000, 450),
    put('fir', 800, 750),
    put('snowman', 1300, 1050),
    put('tent', 1080, 1050),
    // A bear's cave.
    put('teddy', 1080, 1350),
    ...row('present', [980, 1180], 1350),
    put('snowman', 1000, 1650),
    put('fir', 1180, 1950),
    put('flag', 1020, 2550),
    put('trophy', 1130, 2550),
  ],
};

/** The maps that computer players have built, the oldest first. */
export const residentWorlds: readonly World[] = [
  blockHouse,
  lighthouse,
  snowMountain,
  butterflyTrail,
  fair,
  countdown,
  pianoStairs,
  heartInTheSky,
];
