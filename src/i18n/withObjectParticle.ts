import { i18n } from '.';
import { attachJosa } from './attachJosa';

/** A name as the object of a sentence. In Korean it gets its particle: for texts that have none after the placeholder. */
export const withObjectParticle = (name: string): string =>
  i18n.language === 'ko' ? attachJosa(name) : name;
