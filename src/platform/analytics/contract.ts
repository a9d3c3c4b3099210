export interface Analytics {
  logScreenView(screenName: string): void;
  logEvent(name: string, parameters?: Record<string, string | number | undefined>): void;
}
