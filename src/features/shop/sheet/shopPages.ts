import type { ComponentType } from 'react';
import { AvatarListView, EmoticonPackListView, InventoryListView } from '@/features/goods';
import type { TextKey } from '@/i18n';
import { CubeListView } from '../cubes/CubeListView';
import { PopListView } from '../pop/PopListView';
import { ITEM_AVATAR, ITEM_CUBE, ITEM_EMOTICON, ITEM_INVENTORY, ITEM_POP } from '../shopTabs';
import type { ShopPageProps } from './ShopPageProps';

interface ShopPage {
  id: number;
  title: TextKey;
  Page: ComponentType<ShopPageProps>;
}

/** The shop's pages in the order of their tabs. */
export const shopPages: readonly ShopPage[] = [
  { id: ITEM_CUBE, title: 'Cube', Page: CubeListView },
  { id: ITEM_POP, title: 'Pop', Page: PopListView },
  { id: ITEM_AVATAR, title: 'Avatar', Page: AvatarListView },
  { id: ITEM_INVENTORY, title: 'Inventory', Page: InventoryListView },
  { id: ITEM_EMOTICON, title: 'EmoticonPacks', Page: EmoticonPackListView },
];
