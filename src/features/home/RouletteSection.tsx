import { useLateCode } from '@/ui';
import type { HomeScreenState } from './state/useHomeScreenState';

/** The day's wheels: the one after the check-in, and the mascot's. Their code is fetched once the tab stands. */
export function RouletteSection({ home }: { home: HomeScreenState }) {
  const { isRecommendRouletteModal: isOffered, initialRoulette, onDismissRecommendRouletteModal } = home;
  const wheels = useLateCode(() => import('@/features/prizes/roulette'), isOffered);
  if (!wheels) return null;
  const { EventRoulletButton, RouletteOverlay } = wheels;
  return (
    <>
      <EventRoulletButton />
      {isOffered && (
        <RouletteOverlay
          initialRoulette={initialRoulette}
          messageText={initialRoulette.description}
          buttonColor={initialRoulette.buttonColor}
          onDismiss={onDismissRecommendRouletteModal}
        />
      )}
    </>
  );
}
