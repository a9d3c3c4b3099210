import { tellFailure } from '@/api/tellFailure';
import { i18n } from '@/i18n';

/** Tells the player that saving has failed. The changes are still on the screen, and nowhere else. */
export const tellUnsaved = (error: unknown) =>
  tellFailure(error, i18n.t('NotSavedYet'), i18n.t('NotSavedYetMessage'));
