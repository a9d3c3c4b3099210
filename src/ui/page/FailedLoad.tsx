import { i18n } from '@/i18n';
import { EmptyState } from './EmptyState';

interface FailedLoadProps {
  isBusy: boolean;
  onTryAgain: () => void;
  isDark?: boolean;
}

/** In place of a page that has nothing to show because it could not load. */
export const FailedLoad = ({ isBusy, onTryAgain, isDark }: FailedLoadProps) => (
  <EmptyState
    text={i18n.t('PageFailed')}
    buttonText={i18n.t('LabelTryAgain')}
    onPress={onTryAgain}
    isBusy={isBusy}
    isDark={isDark}
  />
);
