export type ItemsParams = {
  EditInventory: { userInventoryId?: number; onReturn?: () => void } | undefined;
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
