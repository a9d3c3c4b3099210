import { i18n } from '@/i18n';
import { EmptyState } from '@/ui/page';

/** Keeps the place of a page that is still to come. */
export const ComingPage = () => <EmptyState text={i18n.t('NotBuiltYet')} />;
