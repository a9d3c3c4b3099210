/** What the sheet hands to each of its pages. */
export interface ShopPageProps {
  /** A page that was visited stays behind the others until the shop closes. */
  isShown: boolean;
  /** Closes the shop. */
  onDismiss: () => void;
  /** Leads to the cubes: a price was too high. */
  onCubeNotEnough: () => void;
}
