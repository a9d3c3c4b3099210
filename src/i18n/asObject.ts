import { i18n } from '.';
import { attachJosa } from './attachJosa';

/** A name as the object of a sentence, in Korean with its particle: for texts that have none behind the name's place. */
export const asObject = (name: string): string => (i18n.language === 'ko' ? attachJosa(name) : name);
