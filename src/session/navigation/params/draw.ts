import type { AquariumDrawResources } from '@/api/aquarium/records';
import type { CollectionInfo } from '@/api/collections/records';
import type { KujiInfo } from '@/api/kuji/records';

export type DrawParams = {
  DrawItem: { collection?: CollectionInfo } | undefined;
  Aquarium: { type?: string | number } | undefined;
  AquariumDraw: { drawResources?: AquariumDrawResources } | undefined;
  Gatcha: undefined;
  GatchaMachine: { kujiInfo?: KujiInfo } | undefined;
  CoinExchange: { kujiInfo?: KujiInfo } | undefined;
};
