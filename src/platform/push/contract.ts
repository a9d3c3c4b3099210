import type { Unsubscribe } from '../Unsubscribe';

export interface PushMessage {
  notification?: { title?: string; body?: string };
  data?: { url?: string } & Record<string, string | undefined>;
}

export type PushPermission = 'authorized' | 'denied' | 'provisional' | 'notDetermined';

export interface Push {
  requestPermission(): Promise<PushPermission>;
  /** The device's address for messages; rejects when the service gives none. */
  getToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  subscribeToTopic(topic: string): Promise<void>;
  unsubscribeFromTopic(topic: string): Promise<void>;
  /** A message that arrives while the player is in the app. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /** The player opened a notification while the app ran in the background. */
  onNotificationOpened(listener: (message: PushMessage) => void): Unsubscribe;
  /** The notification that launched the app; null from the second call on. */
  getInitialNotification(): Promise<PushMessage | null>;
}
