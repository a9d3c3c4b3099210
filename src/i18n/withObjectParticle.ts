import { i18n } from '.';
import { attachJosa } from './attachJosa';

/** A name with its Korean object particle, for texts that have no particle after the placeholder. */
export const withObjectParticle = (name: string): string =>
  i18n.language === 'ko' ? attachJosa(name) : name;
