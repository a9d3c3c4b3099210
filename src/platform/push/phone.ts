import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  requestPermission,
  setBackgroundMessageHandler,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@react-native-firebase/messaging';
import type { RemoteMessage } from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';
import type { Push, PushMessage, PushPermission } from './contract';

const TOKEN_TIMEOUT_MS = 5000;
/** From this API level on, Android apps need the player's permission to notify. */
const ANDROID_13 = 33;

const toMessage = ({ notification, data }: RemoteMessage): PushMessage => ({
  notification,
  data: { url: typeof data?.url === 'string' ? data.url : undefined },
});

function toPermission(status: number): PushPermission {
  if (status === AuthorizationStatus.AUTHORIZED) return 'authorized';
  if (status === AuthorizationStatus.DENIED) return 'denied';
  return status === AuthorizationStatus.NOT_DETERMINED ? 'notDetermined' : 'provisional';
}

async function askAndroid(): Promise<PushPermission> {
  const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
  if (Number(Platform.Version) < ANDROID_13 || !permission) return 'authorized';
  return (await PermissionsAndroid.request(permission)) === 'granted' ? 'authorized' : 'denied';
}

export function createPhonePush(): Push {
  const messaging = getMessaging();
  let hasReturnedLaunchMessage = false;
  // The system shows messages that arrive in the background; without a handler the library would warn about each.
  setBackgroundMessageHandler(messaging, async () => undefined);
  return {
    requestPermission: async () =>
      Platform.OS === 'android' ? askAndroid() : toPermission(await requestPermission(messaging)),
    // With a time limit, as the player waits on the loading screen for this answer.
    getToken: () =>
      Promise.race([
        getToken(messaging),
        new Promise<never>((_resolve, reject) =>
          setTimeout(() => reject(new Error('the push service does not answer')), TOKEN_TIMEOUT_MS),
        ),
      ]),
    onTokenRefresh: (listener) => onTokenRefresh(messaging, listener),
    subscribeToTopic: (topic) => subscribeToTopic(messaging, topic),
    unsubscribeFromTopic: (topic) => unsubscribeFromTopic(messaging, topic),
    onMessage: (listener) => onMessage(messaging, (message) => listener(toMessage(message))),
    onNotificationOpened: (listener) =>
      onNotificationOpenedApp(messaging, (message) => listener(toMessage(message))),
    async getInitialNotification() {
      const message = hasReturnedLaunchMessage ? null : await getInitialNotification(messaging);
      if (!message) return null;
      hasReturnedLaunchMessage = true;
      return toMessage(message);
    },
  };
}
