import { i18n } from '@/i18n';
import { GameSign } from './GameSign';
import { ReadyGo } from './ReadyGo';
import { ResultCard, type GameResult } from './ResultCard';

interface RoundSignsProps {
  /** 'ready' counts the player in, 'over' says that time is up; nothing shows meanwhile. */
  phase: string;
  pictures: { readyImage: string; goImage: string; endImage: string; confirmImage: string };
  soundOf: (name: string) => string;
  /** Once the round has been paid. */
  result?: GameResult;
  onGo: () => void;
  onLeave: () => void;
}

/** What stands over a round: "Ready", "Go!", the end, and what it brought. */
export const RoundSigns = ({ phase, pictures, soundOf, result, onGo, onLeave }: RoundSignsProps) => (
  <>
    {phase === 'ready' && (
      <ReadyGo
        onGo={onGo}
        readyImagePath={pictures.readyImage}
        goImagePath={pictures.goImage}
        readySound={soundOf('ready_sound')}
        goSound={soundOf('go_sound')}
      />
    )}
    {phase === 'over' && <GameSign text={i18n.t('GameOver')} imagePath={pictures.endImage} />}
    {result && <ResultCard result={result} confirmImagePath={pictures.confirmImage} onConfirm={onLeave} />}
  </>
);
