export type UpdateStatus =
  | 'checking-for-update'
  | 'up-to-date'
  | 'update-installed'
  | 'update-ignored'
  | 'unknown-error'
  | 'sync-in-progress'
  | 'awaiting-user-action'
  | 'downloading-package'
  | 'installing-update';

/** New versions of the app's own code. */
export interface Updates {
  /** True when there is one. */
  checkForUpdate(): Promise<boolean>;
  /** Fetches and installs at once, restarts the app after it, and tells each step. */
  sync(onStatus: (status: UpdateStatus) => void): Promise<void>;
}
