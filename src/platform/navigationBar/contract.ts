/** Android's bar with the system buttons; nothing happens where there is none. */
export interface NavigationBar {
  setColor(color: string): void;
  hide(): void;
  show(): void;
}
