import { oneOf } from '@/i18n/oneOf';
import { BlackHoleTexts, type Situation } from './BlackHoleTexts';

export const getRandomText = (situation: Situation) => oneOf(BlackHoleTexts[situation]);
