import { i18n } from '.';
import { attachJosa } from './attachJosa';

/** A name as the object of a sentence, in Korean with its particle: for texts without one after the placeholder. */
export const asObject = (name: string): string => (i18n.language === 'ko' ? attachJosa(name) : name);
