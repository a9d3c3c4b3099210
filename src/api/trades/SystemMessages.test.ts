import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { SystemMessages, type SystemMessage } from './SystemMessages';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('shows a repeated message for its full time again, and a connection error without a time limit', () => {
  let said: SystemMessage<'TryAgainLater' | 'InternetError'> = { systemMessage: '', messageNumber: 0 };
  const messages = new SystemMessages<'TryAgainLater' | 'InternetError'>((now) => void (said = now));
  messages.say('TryAgainLater');
  const first = said;
  vi.advanceTimersByTime(1900);
  messages.say('TryAgainLater');
  expect(said.messageNumber).not.toBe(first.messageNumber);
  vi.advanceTimersByTime(1900);
  expect(said.systemMessage).toBe('TryAgainLater');
  vi.advanceTimersByTime(1000);
  expect(said.systemMessage).toBe('');

  messages.say('InternetError');
  vi.advanceTimersByTime(60_000);
  expect(said.systemMessage).toBe('InternetError');
});
