import { push } from '@/platform/push';
import { auth } from './store';

/** Of both editions. The device may have joined either before the app started. */
const TOPICS = ['KR', 'US'];

const report = (error: unknown) => console.log('The push topic could not be changed:', error);

function leaveTopics(topics: readonly string[]) {
  for (const topic of topics) push.unsubscribeFromTopic(topic).catch(report);
}

/** Subscribes to the push messages for one edition alone. Nothing waits for that: the session works without them. */
export function joinPushTopic(regionCode: string) {
  leaveTopics(TOPICS.filter((topic) => topic !== regionCode));
  push.subscribeToTopic(regionCode).catch(report);
}

/** Stops the push messages for all editions, also one whose topic an earlier start has joined. */
export function leavePushTopic() {
  const { regionCode } = auth.getState();
  leaveTopics(TOPICS.includes(regionCode) ? TOPICS : [...TOPICS, regionCode]);
}
