/** The routes of the bottom tabs, with their parameters. */
export type TabParams = {
  Home: { verified?: boolean } | undefined;
  Item: { collectionId?: number } | undefined;
  NPCNavigation: undefined;
  Friends: { tabStatus?: string | number } | undefined;
  Chats: undefined;
};
