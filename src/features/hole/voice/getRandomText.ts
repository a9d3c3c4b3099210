import { oneOf } from '@/features/npc';
import { BlackHoleTexts, type Situation } from './BlackHoleTexts';

export const getRandomText = (situation: Situation) => oneOf(BlackHoleTexts[situation]);
