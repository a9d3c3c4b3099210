import type { Page } from '@playwright/test';
import { tab, type Tester } from './world';

export const openChat = async (page: Page, friend: Tester) => {
  await tab(page, 'Chat').click();
  await page.getByRole('button', { name: 'Start a chat' }).click();
  await page.getByRole('button', { name: `Chat, @${friend.username}` }).click();
};

export const sendMessage = async (page: Page, text: string) => {
  await page.getByRole('textbox').fill(text);
  await page.getByRole('button', { name: 'Send the message' }).click();
};
