export type NpcParams = {
  NPCList: undefined;
  OfflineReward: undefined;
  ItemExchange: { restrictMode?: boolean; costItemId?: number; unitPerInsert?: number } | undefined;
};
