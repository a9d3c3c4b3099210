import { expect, test, vi } from 'vitest';
import { sharing } from '@/platform/sharing';

test('a browser that can neither share nor write to the clipboard copies the marked text', async () => {
  const copy = vi.fn(() => document.getSelection()?.toString());
  Object.assign(document, { execCommand: copy });
  await expect(sharing.shareText('Come and play!')).resolves.toBe('copied');
  expect(copy).toHaveReturnedWith('Come and play!');
});
