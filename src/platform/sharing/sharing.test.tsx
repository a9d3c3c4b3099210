import { expect, test, vi } from 'vitest';
import { sharing } from '@/platform/sharing';

test('copies the text with execCommand if the browser can neither share nor use the clipboard', async () => {
  const copy = vi.fn(() => document.getSelection()?.toString());
  Object.assign(document, { execCommand: copy });
  await expect(sharing.shareText('Come and play!')).resolves.toBe('copied');
  expect(copy).toHaveReturnedWith('Come and play!');
});
