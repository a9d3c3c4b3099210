import { push } from '@/platform/push';

let subscribed = '';

const report = (error: unknown) => console.log('The push topic could not be changed:', error);

/** Subscribes to the push messages for the player's edition. Nothing waits for that: the session works without them. */
export function joinPushTopic(regionCode: string) {
  if (subscribed && subscribed !== regionCode) leavePushTopic();
  subscribed = regionCode;
  push.subscribeToTopic(regionCode).catch(report);
}

/** Leaves the topic that was joined, even when the region has changed since. */
export function leavePushTopic() {
  if (!subscribed) return;
  push.unsubscribeFromTopic(subscribed).catch(report);
  subscribed = '';
}
