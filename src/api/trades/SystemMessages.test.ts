import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { SystemMessages, type SystemMessage } from './SystemMessages';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('restarts the time of a repeated message, and shows a connection error without a time limit', () => {
  let said: SystemMessage<'TryAgainLater' | 'InternetError'> = { systemMessage: '', messageNumber: 0 };
  const voice = new SystemMessages<'TryAgainLater' | 'InternetError'>((now) => void (said = now));
  voice.say('TryAgainLater');
  const first = said;
  vi.advanceTimersByTime(1900);
  voice.say('TryAgainLater');
  expect(said.messageNumber).not.toBe(first.messageNumber);
  vi.advanceTimersByTime(1900);
  expect(said.systemMessage).toBe('TryAgainLater');
  vi.advanceTimersByTime(1000);
  expect(said.systemMessage).toBe('');

  voice.say('InternetError');
  vi.advanceTimersByTime(60_000);
  expect(said.systemMessage).toBe('InternetError');
});
