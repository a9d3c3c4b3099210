import type { CollectionInfo } from '@/api/collections/records';
import type { KujiInfo } from '@/api/kuji/records';

export type DrawParams = {
  DrawItem: { collection?: CollectionInfo } | undefined;
  Gatcha: undefined;
  GatchaMachine: { kujiInfo?: KujiInfo } | undefined;
  CoinExchange: { kujiInfo?: KujiInfo } | undefined;
  Lottery: undefined;
};
