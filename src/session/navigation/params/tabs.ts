/** The routes of the bottom tabs, with their parameters. */
export type TabParams = {
  /** `verified` opens the daily check-in, except in the US edition. */
  Home: { verified?: boolean } | undefined;
  /** The Fidgets tab. */
  Item: { collectionId?: number } | undefined;
  /** The Neighbours tab. */
  NPCNavigation: undefined;
  /** `tabStatus`: 0 shows the friend requests, 1 the friends. */
  Friends: { tabStatus?: string | number } | undefined;
  Chats: undefined;
};
