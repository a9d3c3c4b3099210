import type { StyleProp, ViewStyle } from 'react-native';
import type { KujiAnnounce } from '@/api/kuji/records';
import { i18n } from '@/i18n';
import { PressableOpacity, useToggle } from '@/ui';
import { KujiBillboard } from './KujiBillboard';
import { KujiBillboardModal } from './KujiBillboardModal';

interface KujiWinnersProps {
  /** The winners; undefined until they are loaded. */
  announces: readonly KujiAnnounce[] | undefined;
  /** With at least so many winners, a press opens their list. */
  least?: number;
  /** The strip shows the winners' display names instead of their user names. */
  showsDisplayNames?: boolean;
  /** The list tells when they won. */
  showsTime?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The strip of winners; a press opens their list. */
export function KujiWinners({ announces, least = 1, showsDisplayNames, showsTime, style }: KujiWinnersProps) {
  const [isListOpen, , close, open] = useToggle(false);
  const hasList = !!announces && announces.length >= least;
  return (
    <>
      <PressableOpacity
        activeOpacity={0.8}
        disabled={!hasList}
        // A button needs a label, and so does a strip without text yet. Otherwise screen readers read the strip's text.
        aria-label={hasList || !announces ? i18n.t('LabelWinners') : undefined}
        onPress={open}
        style={style}
      >
        <KujiBillboard announceList={announces} showsDisplayNames={showsDisplayNames} />
      </PressableOpacity>
      <KujiBillboardModal
        announces={announces ?? []}
        showsTime={showsTime}
        isBillboardModalVisible={isListOpen}
        setIsBillboardModalVisible={close}
      />
    </>
  );
}
