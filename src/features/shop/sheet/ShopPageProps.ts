/** What the sheet hands to each of its pages. */
export interface ShopPageProps {
  /** Closes the shop. */
  onDismiss: () => void;
  /** Leads to the cubes: a price was too high. */
  onCubeNotEnough: () => void;
  /** Opens the shop at a tab, also from a card that lies over it. */
  onShopOpen: (tab: number) => void;
}
