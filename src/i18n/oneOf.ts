import { randomOf } from '@/platform/randomOf';
import { i18n } from '.';

export interface Lines {
  ko: readonly string[];
  en: readonly string[];
}

/** A random one of the lines, in the player's language. */
export function oneOf(lines: Lines): string {
  const spoken = i18n.language === 'ko' ? lines.ko : lines.en;
  return randomOf(spoken) ?? '';
}
