import { accountsTexts } from './accounts';
import { adventTexts } from './advent';
import { adventuresTexts } from './adventures';
import { aquariumTexts } from './aquarium';
import { attendanceTexts } from './attendance';
import { chatTexts } from './chat';
import { contestTexts } from './contest';
import { coreTexts } from './core';
import { creatorTexts } from './creator';
import { drawTexts } from './draw';
import { drawingTexts } from './drawing';
import { firstBirthdayTexts } from './firstBirthday';
import { friendsTexts } from './friends';
import { goodsTexts } from './goods';
import { holeTexts } from './hole';
import { homeTexts } from './home';
import { itemsTexts } from './items';
import { keysTexts } from './keys';
import { lobbyTexts } from './lobby';
import { lotteryTexts } from './lottery';
import { machinesTexts } from './machines';
import { makerTexts } from './maker';
import { molesTexts } from './moles';
import { myItemsTexts } from './myItems';
import { npcTexts } from './npc';
import { postcardsTexts } from './postcards';
import { profileTexts } from './profile';
import { quizTexts } from './quiz';
import { raceTexts } from './race';
import { rideTexts } from './ride';
import { roamTexts } from './roam';
import { rouletteTexts } from './roulette';
import { semesterTexts } from './semester';
import { shopTexts } from './shop';
import { snackShopTexts } from './snackShop';
import { snackTimeTexts } from './snackTime';
import { sortingTexts } from './sorting';
import { stairsTexts } from './stairs';
import { standInsTexts } from './standIns';
import { stickersTexts } from './stickers';
import { tennisTexts } from './tennis';
import { tradeTexts } from './trade';
import { tripTexts } from './trip';
import { uiTexts } from './ui';
import { winnersTexts } from './winners';

/** One file for each feature; the core's, the widgets' and the stand-ins' own. A new file counts from the moment its line stands here. */
export const textFiles = [
  accountsTexts,
  adventTexts,
  adventuresTexts,
  aquariumTexts,
  attendanceTexts,
  chatTexts,
  contestTexts,
  coreTexts,
  creatorTexts,
  drawTexts,
  drawingTexts,
  firstBirthdayTexts,
  friendsTexts,
  goodsTexts,
  holeTexts,
  homeTexts,
  itemsTexts,
  keysTexts,
  lobbyTexts,
  lotteryTexts,
  machinesTexts,
  makerTexts,
  molesTexts,
  myItemsTexts,
  npcTexts,
  postcardsTexts,
  profileTexts,
  quizTexts,
  raceTexts,
  rideTexts,
  roamTexts,
  rouletteTexts,
  semesterTexts,
  shopTexts,
  snackShopTexts,
  snackTimeTexts,
  sortingTexts,
  stairsTexts,
  standInsTexts,
  stickersTexts,
  tennisTexts,
  tradeTexts,
  tripTexts,
  uiTexts,
  winnersTexts,
] as const;

type KeysOf<File> = File extends { en: infer English; ko: infer Korean }
  ? keyof English | keyof Korean
  : never;

/** Every key that a text file defines; a misspelt one does not compile. */
export type TextKey = KeysOf<(typeof textFiles)[number]>;
