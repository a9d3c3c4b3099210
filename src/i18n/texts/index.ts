import { accountsTexts } from './accounts';
import { anniversariesTexts } from './anniversaries';
import { arcadeTexts } from './arcade';
import { chatTexts } from './chat';
import { coreTexts } from './core';
import { creatorTexts } from './creator';
import { drawTexts } from './draw';
import { eventsTexts } from './events';
import { friendsTexts } from './friends';
import { gamesTexts } from './games';
import { goodsTexts } from './goods';
import { homeTexts } from './home';
import { itemsTexts } from './items';
import { kitTexts } from './kit';
import { npcTexts } from './npc';
import { roomsTexts } from './rooms';
import { shopTexts } from './shop';
import { socialTexts } from './social';
import { standInsTexts } from './standIns';
import { tradeTexts } from './trade';
import { widgetsTexts } from './widgets';

/** The text files of all roles. A new file counts from the moment its line stands here. */
export const textFiles = [
  coreTexts,
  widgetsTexts,
  kitTexts,
  standInsTexts,
  accountsTexts,
  shopTexts,
  goodsTexts,
  itemsTexts,
  socialTexts,
  chatTexts,
  friendsTexts,
  homeTexts,
  drawTexts,
  tradeTexts,
  creatorTexts,
  npcTexts,
  roomsTexts,
  arcadeTexts,
  gamesTexts,
  eventsTexts,
  anniversariesTexts,
] as const;

type KeysOf<File> = File extends { en: infer English; ko: infer Korean }
  ? keyof English | keyof Korean
  : never;

/** Every key that a text file defines; a misspelt one does not compile. */
export type TextKey = KeysOf<(typeof textFiles)[number]>;
