import { say, type Words } from '../../content/Words.ts';
import { liveOf } from '../../live/index.ts';
import type { Store } from '../../store/Store.ts';
import { pushSettingsOf } from '../users/pushSettings.ts';

const messages = {
  sent: {
    title: { ko: '선물이 도착했어요! 🎁', en: 'A gift for you! 🎁' },
    body: { ko: '님이 선물을 보냈어요.', en: ' has sent you something.' },
  },
  received: {
    title: { ko: '선물을 받았대요! 💝', en: 'Your gift has arrived! 💝' },
    body: { ko: '님이 선물을 받았어요.', en: ' has accepted your gift.' },
  },
  declined: {
    title: { ko: '선물이 돌아왔어요', en: 'Your gift came back' },
    body: {
      ko: '님이 선물을 거절했어요. 큐브는 돌려드렸어요.',
      en: ' has declined it. You have your cubes back.',
    },
  },
} satisfies Record<string, { title: Words; body: Words }>;

/** Brings the gifts on the other player's home tab up to date, with words unless they want none from friends. */
export function notifyGift(store: Store, from: number, to: number, kind: keyof typeof messages): void {
  const url = 'zumple://Home';
  const reader = store.one<{ region: string }>('SELECT region FROM players WHERE uid = ?', to);
  const sender = store.one<{ name: string }>('SELECT display_name AS name FROM players WHERE uid = ?', from);
  if (!reader || !sender) return;
  if (pushSettingsOf(store, to).friendPush === 0) return liveOf(store).push.toUser(to, { url });
  const { title, body } = messages[kind];
  liveOf(store).push.toUser(to, {
    title: say(title, reader.region),
    body: `${sender.name}${say(body, reader.region)}`,
    url,
  });
}
