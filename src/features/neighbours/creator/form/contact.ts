import { isEmailAddress } from '@/platform/isEmailAddress';

export interface Contact {
  nickname: string;
  email: string;
  phone: string;
}

/** Numbers of every country, as people write them. */
export const isPhoneText = (text: string) => /^[0-9 +/().-]{5,32}$/.test(text);

/** A nickname of nothing but spaces counts, too. */
export const isContactComplete = ({ nickname, email, phone }: Contact, needsPhone: boolean) =>
  nickname !== '' && isEmailAddress(email) && (!needsPhone || isPhoneText(phone));
