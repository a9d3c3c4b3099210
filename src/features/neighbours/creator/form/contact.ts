import { isEmailAddress } from '@/platform/isEmailAddress';

export interface Contact {
  nickname: string;
  email: string;
  phone: string;
}

export const NAME_LENGTH = 51;
export const STORY_LENGTH = 501;
export const PHONE_LENGTH = 20;

/** Numbers of every country, as people write them. */
export const isPhoneText = (text: string) => /^[0-9 +/().-]{5,32}$/.test(text);

/** Texts of blanks alone count: nothing is trimmed. */
export const isContactComplete = ({ nickname, email, phone }: Contact, needsPhone: boolean) =>
  nickname !== '' && isEmailAddress(email) && (!needsPhone || isPhoneText(phone));
