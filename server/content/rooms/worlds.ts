import { neighbourWorlds } from './neighbourWorlds.ts';
import type { World, WorldPiece } from './worldKit.ts';

const [STRAWBERRY, MINT, CHOCO, BLUEBERRY, HONEY] = [1, 2, 3, 4, 5];
const [FLAG, TREE, BLOSSOM, MUSHROOM, HOUSE, LOLLIPOP, CUPCAKE, BALLOON, STAR, PRESENT] = [
  1, 2, 3, 4, 5, 6, 7, 8, 9, 10,
];
const WIDEST = 300;
/** Steps are placed by their lower edge, and walked on at the upper one. */
const STEP_HEIGHT = 40;

interface Place {
  x: number;
  y: number;
}

/** Steps from one place to another, evenly spread, both ends with it. */
const flight = (kind: number, from: Place, to: Place, count: number, width: number): WorldPiece[] =>
  Array.from({ length: count }, (_, at) => {
    const part = count > 1 ? at / (count - 1) : 0;
    return {
      kind,
      width,
      x: Math.round(from.x + (to.x - from.x) * part),
      y: Math.round(from.y + (to.y - from.y) * part),
    };
  });

/** A level place to rest, as long as so many whole steps. */
const terrace = (kind: number, x: number, y: number, count: number) =>
  flight(kind, { x, y }, { x: x + (count - 1) * WIDEST, y }, count, WIDEST);

/** Things stand on a step at that height, or on the ground. */
const stand = (kind: number, x: number, y: number): WorldPiece => ({
  kind,
  x,
  y: y > 0 ? y + STEP_HEIGHT : 0,
  width: 0,
});

/** Over clouds and rainbows to a house at the very top. */
const skyGarden: World = {
  makers: { KR: 103, US: 104 },
  isFeatured: true,
  name: { ko: '구름 위의 집', en: 'The House on the Clouds' },
  description: {
    ko: '맨 꼭대기 집에서 만나요! 중간 정원에서 쉬어 가세요.',
    en: 'Meet me at the house at the very top! Rest in the gardens on the way.',
  },
  cover: 4,
  background: 2,
  steps: [
    ...flight(MINT, { x: 420, y: 90 }, { x: 1380, y: 470 }, 5, 200),
    ...terrace(STRAWBERRY, 1400, 590, 2),
    ...flight(MINT, { x: 1180, y: 720 }, { x: 420, y: 1080 }, 4, 180),
    ...terrace(STRAWBERRY, 0, 1190, 1),
    ...terrace(STRAWBERRY, 300, 1190, 1),
    ...flight(BLUEBERRY, { x: 680, y: 1310 }, { x: 1480, y: 1730 }, 5, 150),
    ...terrace(STRAWBERRY, 1650, 1860, 1),
    ...flight(BLUEBERRY, { x: 1430, y: 2000 }, { x: 880, y: 2310 }, 4, 130),
    ...terrace(HONEY, 250, 2440, 2),
  ],
  things: [
    stand(TREE, 20, 0),
    stand(MUSHROOM, 1050, 0),
    stand(TREE, 1720, 0),
    stand(TREE, 1780, 590),
    stand(BLOSSOM, 1560, 590),
    stand(BLOSSOM, 1450, 590),
    stand(MUSHROOM, 40, 1190),
    stand(CUPCAKE, 380, 1190),
    stand(BALLOON, 500, 1190),
    stand(PRESENT, 1780, 1860),
    stand(HOUSE, 340, 2440),
    stand(BALLOON, 280, 2440),
    stand(BLOSSOM, 570, 2440),
    stand(STAR, 660, 2440),
    stand(STAR, 750, 2440),
  ],
};

/** Two ways lead around a trunk of cherry blossoms, and meet at the feast on top. */
const blossomTower: World = {
  makers: { KR: 101, US: 115 },
  isFeatured: true,
  name: { ko: '벚꽃 탑 소풍', en: 'Blossom Tower Picnic' },
  description: {
    ko: '왼쪽 길은 쉽고, 오른쪽 길은 짧아요. 꼭대기에 간식이 있어요!',
    en: 'The left way is easy, the right one short. There are snacks on top!',
  },
  cover: 6,
  background: 3,
  steps: [
    // The easy one.
    ...flight(STRAWBERRY, { x: 620, y: 80 }, { x: 40, y: 380 }, 4, 260),
    ...flight(STRAWBERRY, { x: 260, y: 500 }, { x: 560, y: 620 }, 2, 260),
    ...flight(STRAWBERRY, { x: 300, y: 750 }, { x: 20, y: 880 }, 2, 260),
    ...flight(STRAWBERRY, { x: 240, y: 1010 }, { x: 520, y: 1140 }, 2, 260),
    // The short one.
    ...flight(CHOCO, { x: 1180, y: 130 }, { x: 1500, y: 290 }, 2, 110),
    ...flight(CHOCO, { x: 1720, y: 460 }, { x: 1500, y: 640 }, 2, 110),
    ...flight(CHOCO, { x: 1720, y: 810 }, { x: 1500, y: 980 }, 2, 110),
    ...flight(CHOCO, { x: 1300, y: 1120 }, { x: 1300, y: 1120 }, 1, 110),
    ...terrace(MINT, 700, 1270, 2),
    ...flight(BLUEBERRY, { x: 540, y: 1410 }, { x: 300, y: 1570 }, 2, 160),
    ...flight(BLUEBERRY, { x: 560, y: 1710 }, { x: 790, y: 1840 }, 2, 160),
    ...flight(BLUEBERRY, { x: 1010, y: 1970 }, { x: 1240, y: 2110 }, 2, 160),
    ...flight(BLUEBERRY, { x: 1010, y: 2260 }, { x: 1010, y: 2260 }, 1, 160),
    ...terrace(HONEY, 500, 2430, 2),
  ],
  things: [
    stand(TREE, 880, 0),
    stand(BLOSSOM, 1100, 0),
    stand(BLOSSOM, 420, 0),
    stand(MUSHROOM, 1650, 0),
    stand(TREE, 740, 1270),
    stand(TREE, 1060, 1270),
    stand(BLOSSOM, 950, 1270),
    stand(CUPCAKE, 560, 2430),
    stand(LOLLIPOP, 690, 2430),
    stand(CUPCAKE, 820, 2430),
    stand(BLOSSOM, 960, 2430),
    stand(BALLOON, 1010, 2430),
  ],
};

/** Small sweets in the dark, one jump after another, up to the stars. */
const candyNight: World = {
  makers: { KR: 109, US: 113 },
  isFeatured: true,
  name: { ko: '별 따러 가는 밤', en: 'A Night to Catch Stars' },
  description: {
    ko: '사탕을 밟고 별까지! 혼자는 심심하니 같이 올라가요.',
    en: 'Hop along the sweets up to the stars. It is more fun together.',
  },
  cover: 5,
  background: 1,
  steps: [
    ...flight(BLUEBERRY, { x: 520, y: 100 }, { x: 1700, y: 500 }, 6, 130),
    ...flight(HONEY, { x: 1560, y: 660 }, { x: 1560, y: 660 }, 1, 90),
    ...flight(CHOCO, { x: 1340, y: 800 }, { x: 560, y: 1090 }, 5, 130),
    ...terrace(STRAWBERRY, 180, 1200, 1),
    ...flight(HONEY, { x: 40, y: 1360 }, { x: 180, y: 1510 }, 2, 90),
    ...flight(BLUEBERRY, { x: 340, y: 1630 }, { x: 1310, y: 1970 }, 6, 110),
    ...terrace(STRAWBERRY, 1500, 2080, 1),
    ...flight(HONEY, { x: 1350, y: 2220 }, { x: 1080, y: 2420 }, 3, 90),
    ...terrace(MINT, 700, 2530, 1),
  ],
  things: [
    stand(LOLLIPOP, 60, 0),
    stand(LOLLIPOP, 950, 0),
    stand(CUPCAKE, 1500, 0),
    stand(LOLLIPOP, 1850, 0),
    stand(PRESENT, 220, 1200),
    stand(LOLLIPOP, 350, 1200),
    stand(CUPCAKE, 1640, 2080),
    stand(STAR, 720, 2530),
    stand(STAR, 820, 2530),
    stand(STAR, 920, 2530),
  ],
};

/** Where every world begins. */
export const worldStart: WorldPiece = stand(FLAG, 240, 0);

export const worlds: readonly World[] = [skyGarden, blossomTower, candyNight, ...neighbourWorlds];
