export interface Links {
  /**
   * Opens a page or a mail outside the app. Returns false when the link is no http, https or mailto link: links
   * also come from the back end and from other players, and any other scheme could run something.
   */
  openLink(url: string): Promise<boolean>;
  /** Opens the app's own page in the system settings; answers false where there is none. */
  openAppSettings(): Promise<boolean>;
}
