import type { CollectionInfo } from '@/api/collections/records';
import type { KujiInfo } from '@/api/kuji/records';

export type FidgetsParams = {
  DrawItem: { collection?: CollectionInfo } | undefined;
  Gatcha: undefined;
  GatchaMachine: { kujiInfo?: KujiInfo } | undefined;
  CoinExchange: { kujiInfo?: KujiInfo } | undefined;
  Lottery: undefined;
  EditInventory:
    { userInventoryId?: number; onReturn?: (isEditorOpen: () => boolean) => Promise<void> } | undefined;
  FidgetIndex: undefined;
  FidgetIndexItem:
    | {
        fidgetIndexId: number;
        fidgetIndexName: string;
        fidgetIndexImage: string;
        fidgetIndexColor: string;
        progressImage: string;
      }
    | undefined;
};
