type ShareResult = 'shared' | 'copied' | 'dismissed';

export interface Sharing {
  /** Opens the system's share sheet; where there is none, the text is copied instead. */
  shareText(message: string): Promise<ShareResult>;
}
