import { i18n } from '.';
import { attachJosa } from './attachJosa';

/** A name as the object of a sentence whose words follow later: in Korean with its particle. */
export const asObject = (name: string): string => (i18n.language === 'ko' ? attachJosa(name) : name);
