import { i18n } from '@/i18n';
import type { ObservableValue } from '@/platform/createValue';
import { useValue } from '@/platform/useValue';
import { GameSign } from './GameSign';
import { ReadyGo } from './ReadyGo';
import { ResultCard, type GameResult } from './ResultCard';

interface RoundSignsProps<Phase> {
  /** The phase 'ready' shows `readyImage` and `goImage`, the phase 'over' shows `endImage`. */
  round: { phase: ObservableValue<Phase>; begin: () => void };
  pictures: { readyImage: string; goImage: string; endImage: string; confirmImage: string };
  soundUrl: (name: string) => string;
  /** Returns nothing until the reward for the round has arrived. */
  resultOf: (phase: Phase) => GameResult | undefined;
  onLeave: () => void;
}

/** What is shown over a round: "Ready" and "Go!", "Game over", and the result. */
export function RoundSigns<Phase extends { name: string }>({
  round,
  pictures,
  soundUrl,
  resultOf,
  onLeave,
}: RoundSignsProps<Phase>) {
  const phase = useValue(round.phase);
  const result = resultOf(phase);
  return (
    <>
      {phase.name === 'ready' && (
        <ReadyGo
          onGo={() => round.begin()}
          readyImagePath={pictures.readyImage}
          goImagePath={pictures.goImage}
          readySound={soundUrl('ready_sound')}
          goSound={soundUrl('go_sound')}
        />
      )}
      {phase.name === 'over' && <GameSign text={i18n.t('GameOver')} imagePath={pictures.endImage} />}
      {result && <ResultCard result={result} confirmImagePath={pictures.confirmImage} onConfirm={onLeave} />}
    </>
  );
}
