import type { Page } from '@playwright/test';
import { button } from '../journeys/hand';
import type { Tester, World } from '../journeys/world';
import type {} from './Remote';

export interface Visit {
  page: Page;
  world: World;
  player: Tester;
  /** Asks the back end as the player. */
  ask: <Reply>(path: string, body?: object) => Promise<Reply>;
}

/** How a screen is reached. Without a word: a collector opens it from home. */
export interface Opening {
  scene?: string;
  /** The scene's first player waits there, and the second one comes. */
  hasHost?: boolean;
  isSignedOut?: boolean;
  /** The first opening, where the route's name is not enough and the scene does not play there. */
  reach?: (visit: Visit) => Promise<unknown>;
  /** What the back end must know before each later one. */
  prepare?: (visit: Visit) => Promise<unknown>;
}

export const open = async (page: Page, name: string, params?: object) => {
  await page.evaluate(([to, record]) => remote.open(to, record), [name, params] as const);
  // A screen that has just come takes no press.
  await page.waitForTimeout(1000);
};

const by =
  (from: string, ...doors: (string | RegExp)[]) =>
  async ({ page }: Visit) => {
    await open(page, from);
    for (const door of doors) {
      await button(page, door).first().dispatchEvent('click');
      await page.waitForTimeout(1000);
    }
  };

const withRecord = (name: string, params: object): Opening => ({
  reach: ({ page }) => open(page, name, params),
});

const room = (scene: string): Opening => ({
  scene,
  hasHost: true,
  prepare: ({ player, ask }) =>
    ask('/rooms/enterRoom', { roomId: Number(/roomId=(\d+)/i.exec(player.route ?? '')?.[1]) }),
});

/** No button leads there. */
const ownList = (name: string, list: string, listener: string, path: string): Opening => ({
  scene: 'artist',
  async reach({ page, ask }) {
    const { customs } = await ask<{ customs: object[] }>(path);
    await page.evaluate(([to, record, told]) => remote.open(to, { ...record, [told]() {} }), [
      name,
      { [list]: customs },
      listener,
    ] as const);
  },
});

const plain = (scene: string | undefined, ...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, { scene }]));

const tab = (screen: string, scene?: string) => ({
  [`Bottom/${screen}`]: { scene, ...withRecord('Bottom', { screen }) },
});

export const openings: Record<string, Opening> = {
  SignUp: { isSignedOut: true },
  SignIn: { isSignedOut: true },
  LegalAgreement: { isSignedOut: true },
  PhoneNumVerification: { isSignedOut: true },
  ResetPasswordScreen: {
    isSignedOut: true,
    ...withRecord('ResetPasswordScreen', { username: 'mia', accessToken: 'unused' }),
  },

  ...tab('Home'),
  ...tab('Item'),
  ...tab('NPCNavigation'),
  ...tab('Friends', 'popular'),
  ...tab('Chats', 'popular'),

  ...plain(undefined, 'Setting', 'UserSetting', 'Leave', 'PhoneVerification', 'EmailVerification'),
  ...plain(undefined, 'Permission', 'Promotion', 'DrawItem', 'FidgetIndex', 'NPCList'),
  ...plain(undefined, 'OfflineReward', 'ItemExchange', 'EditProfile', 'ProfileTheme', 'EditAvatar'),
  ...plain(undefined, 'RoomList', 'GameList', 'InviteList'),
  ...plain('popular', 'SearchFriend', 'BlockedUsers', 'ChatRoomList'),
  // The scene's own link leads to the tab of that name.
  Friends: { scene: 'popular', reach: by('Friends') },
  Profile: { reach: ({ page, player }) => open(page, 'Profile', { uid: player.uid }) },
  Report: withRecord('Report', { uidToReport: 1, username: 'somebody' }),
  ChatRoom: { scene: 'chatter', reach: by('ChatRoomList', /@squishmia/) },
  EditInventory: {
    scene: 'curator',
    async reach({ page, ask }) {
      const { userInventoryInfoList: shelves } = await ask<{
        userInventoryInfoList: { id: number; userInventoryItems: object[] }[];
      }>('/inventories/userInventories');
      const filled = shelves.find(({ userInventoryItems }) => userInventoryItems.length > 0);
      await open(page, 'EditInventory', { userInventoryId: filled?.id });
    },
  },
  FidgetIndexItem: { scene: 'curator', reach: by('FidgetIndex', /\d+ \/ \d+$/) },

  Trade: { scene: 'traders', reach: by('RoomList', 'Create room') },
  EventTrade: { reach: by('NPCList', /^Dodo/) },
  TradeLog: { scene: 'merchant' },
  TradeLogDetail: { scene: 'merchant', reach: by('TradeLog', /@/) },

  ...plain('artist', 'Creator', 'SubmitFidget', 'SubmitAsset', 'SubmissionComplete'),
  CheckMyFidget: ownList('CheckMyFidget', 'fidgets', 'onFidgetRemoved', '/custom/getCustom?type=0'),
  CheckMyAsset: ownList('CheckMyAsset', 'assets', 'onAssetRemoved', '/custom/asset'),
  Disclaimer: withRecord('Disclaimer', { originalImage: '/cdn/fidgets/1.png' }),
  Contest: { scene: 'contest' },
  ContestItem: { scene: 'contest', reach: by('Contest', 'Holiday Ghost') },

  Gatcha: { scene: 'beach' },
  GatchaMachine: { scene: 'beach', reach: by('Gatcha', 'Tomato machine') },
  CoinExchange: { scene: 'beach', reach: by('Gatcha', 'Coin exchange machine') },
  Lottery: { scene: 'lottery' },
  Aquarium: { scene: 'lagoon' },
  AquariumDraw: { scene: 'lagoon', reach: by('Aquarium', /^Summon$/) },

  Game: room('race'),
  CustomGame: room('roam'),
  OxGame: room('quiz'),
  MapEditor: { scene: 'map-maker' },
  GameEditor: {
    scene: 'map-maker',
    reach: ({ page, player }) => open(page, 'GameEditor', { gameId: player.route?.split('gameId=')[1] }),
  },

  ...plain('stairs', 'StairGameHome', 'CatTennis', 'CategorizeGame', 'MoleGame'),
  ...plain('snacks', 'Attendance', 'DrawingGame', 'TycoonGame'),
  StairGame: { scene: 'stairs', reach: by('StairGameHome', 'Start for a heart') },
  PoppingTime: {
    scene: 'stairs',
    async reach(visit) {
      await by('StairGameHome', 'Start for a heart')(visit);
      await visit.page.evaluate(() => {
        const play = remote.current()?.params;
        remote.open('StairGameHome');
        remote.open('PoppingTime', play);
      });
    },
  },
  MoleGamePoppingTime: {
    scene: 'moles',
    reach: async ({ page, ask }) =>
      page.evaluate(
        (reply) => remote.open('MoleGamePoppingTime', { ...reply, onEndPoppingTime() {} }),
        await ask<object>('/moleGame/info'),
      ),
  },
  TycoonGameReward: {
    scene: 'snack-shop',
    reach: ({ page }) => page.evaluate(() => remote.open('TycoonGameReward', { onEndReward() {} })),
  },

  AdventCalendar: { scene: 'advent' },
  ...plain('semester', 'NewSemester', 'Kuji'),
  KujiDraw: { scene: 'semester', reach: by('Kuji', /^Photocard A/, 'Open photocard') },
  ...plain('birthday', 'Anniversary', 'AnniversaryExchange'),
  ...plain('korean-birthday', 'FirstAnniversary', 'FirstAnniversaryExchange'),
  ...plain('keys', 'SecondAnniversary', 'SecondDraw', 'SecondExchange', 'Exchange'),
  FourthAnniversary: { scene: 'ride' },
  ...Object.fromEntries(
    ['Draw', 'Raffle', 'Exchange'].map((screen) => [
      `FourthAnniversary/${screen}`,
      {
        scene: 'ride',
        async reach({ page }: Visit) {
          await open(page, 'FourthAnniversary');
          await open(page, 'FourthAnniversary', { screen });
        },
      },
    ]),
  ),
  SecondAttendance: { scene: 'party-days' },
};
