import type { ShopInventory } from '../../../src/api/shop/records.ts';
import { creatorProfileByUid } from '../neighbours/creators.ts';
import { inventoryPicture } from '../pictures.ts';
import { textFor, type Words } from '../Words.ts';

/** A shelf on which players arrange their fidgets. */
export interface Inventory {
  id: number;
  name: Words;
  about: Words;
  creator: number;
  /** How many fidgets it holds. */
  size: number;
  /** In cubes; everybody has the shelves whose price is 0. */
  price: number;
  /** Shown struck out. */
  formerPrice?: number;
  isNew?: boolean;
}

export const inventories: readonly Inventory[] = [
  {
    id: 1,
    name: { ko: '첫 나무 선반', en: 'First Wooden Shelf' },
    about: { ko: '다섯 친구가 나란히 앉아요.', en: 'Seats five friends side by side.' },
    creator: 101,
    size: 5,
    price: 0,
  },
  {
    id: 2,
    name: { ko: '구름 침대', en: 'Cloud Bunk' },
    about: { ko: '눕히면 바로 잠들어요.', en: 'They fall asleep as soon as you put them down.' },
    creator: 104,
    size: 8,
    price: 40,
  },
  {
    id: 3,
    name: { ko: '딸기 냉장고', en: 'Strawberry Fridge' },
    about: { ko: '문을 열 때마다 반겨 줘요.', en: 'They cheer whenever the door opens.' },
    creator: 103,
    size: 10,
    price: 60,
    formerPrice: 80,
    isNew: true,
  },
  {
    id: 4,
    name: { ko: '문방구 뽑기 진열장', en: 'Corner Shop Window' },
    about: { ko: '학교 앞 그 가게 그대로예요.', en: 'Just like the shop by the school gate.' },
    creator: 102,
    size: 12,
    price: 70,
  },
  {
    id: 5,
    name: { ko: '달빛 책장', en: 'Moonlight Bookcase' },
    about: { ko: '밤이 되면 조용히 빛나요.', en: 'Glows quietly at night.' },
    creator: 101,
    size: 15,
    price: 90,
  },
  {
    id: 6,
    name: { ko: '바닷속 조개방', en: 'Seashell Suite' },
    about: { ko: '물은 새지 않아요, 아마도.', en: 'Does not leak. Probably.' },
    creator: 104,
    size: 12,
    price: 75,
    isNew: true,
  },
  {
    id: 7,
    name: { ko: '왕실 보물장', en: 'Royal Treasure Cabinet' },
    about: { ko: '귀한 친구만 골라 담으세요.', en: 'Only the finest may move in.' },
    creator: 102,
    size: 20,
    price: 150,
    formerPrice: 200,
  },
  {
    id: 8,
    name: { ko: '도토리 나무집', en: 'Acorn Treehouse' },
    about: { ko: '옹이구멍마다 한 식구씩 살아요.', en: 'One family to every knothole.' },
    creator: 113,
    size: 10,
    price: 65,
    isNew: true,
  },
  {
    id: 9,
    name: { ko: '이사 가는 트럭', en: 'Moving Day Truck' },
    about: {
      ko: '어디든 함께 갑니다. 안전벨트는 매 주세요.',
      en: 'Goes wherever you go. Seat belts, please.',
    },
    creator: 113,
    size: 8,
    price: 45,
  },
  {
    id: 10,
    name: { ko: '민트 지붕 인형집', en: 'Mint-Roof Doll House' },
    about: { ko: '밤마다 다락방에서 회의가 열려요.', en: 'There is a meeting in the attic every night.' },
    creator: 103,
    size: 14,
    price: 85,
    formerPrice: 110,
  },
  {
    id: 11,
    name: { ko: '삼단 케이크 탑', en: 'Three-Tier Cake Stand' },
    about: { ko: '먹지 마세요. 친구입니다.', en: 'Please do not eat the guests.' },
    creator: 103,
    size: 9,
    price: 55,
  },
  {
    id: 12,
    name: { ko: '동전 하나 캡슐 기계', en: 'Capsule Machine' },
    about: { ko: '돌리는 소리까지 들리는 것 같아요.', en: 'You can almost hear it turn.' },
    creator: 102,
    size: 16,
    price: 100,
    isNew: true,
  },
  {
    id: 13,
    name: { ko: '별빛 회전목마', en: 'Starlight Carousel' },
    about: { ko: '한 바퀴만 더, 를 백 번째 외치는 중.', en: 'One more round, for the hundredth time.' },
    creator: 101,
    size: 12,
    price: 80,
  },
  {
    id: 14,
    name: { ko: '말랑 자판기', en: 'Squishy Vending Machine' },
    about: { ko: '버튼을 누르면 인사만 하고 안 나와요.', en: 'Press a button and they only wave.' },
    creator: 102,
    size: 18,
    price: 120,
    formerPrice: 150,
  },
  {
    id: 15,
    name: { ko: '첫 별 로켓', en: 'First Star Rocket' },
    about: { ko: '창가 자리는 먼저 탄 친구 거예요.', en: 'Window seats go to whoever boards first.' },
    creator: 104,
    size: 6,
    price: 35,
  },
];

const byId = new Map(inventories.map((inventory) => [inventory.id, inventory]));

export function inventoryById(id: number): Inventory | undefined {
  return byId.get(id);
}

function shopInventory(inventory: Inventory, regionCode: string): ShopInventory {
  const creator = creatorProfileByUid(inventory.creator);
  return {
    id: inventory.id,
    name: textFor(inventory.name, regionCode),
    description: `${textFor(inventory.about, regionCode)}\n${textFor(seatsOf(inventory), regionCode)}`,
    nickname: creator ? textFor({ ko: creator.nickname, en: creator.nicknameUS }, regionCode) : '',
    thumbnailPath: inventoryPicture(inventory.id),
    price: inventory.price,
    fakePrice: inventory.formerPrice ?? 0,
    isNew: inventory.isNew ?? false,
    user: { uid: inventory.creator, creatorProfile: creator },
  };
}

const seatsOf = ({ size }: Inventory): Words => ({
  ko: `토뭉이 ${size}마리가 들어가요.`,
  en: `Holds ${size} fidgets.`,
});

/** What the shop sells, new ones first. */
export function shopInventories(regionCode: string): ShopInventory[] {
  return inventories
    .filter((inventory) => inventory.price > 0)
    .map((inventory) => shopInventory(inventory, regionCode))
    .sort((a, b) => Number(b.isNew) - Number(a.isNew));
}
