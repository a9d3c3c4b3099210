import { useEffect, useEffectEvent, useState } from 'react';
import { IMAGE_CDN_URL } from '@/api/config';
import { i18n } from '@/i18n';
import { useSound } from '../helpers/useSound';
import { GameSign } from './GameSign';

interface ReadyGoProps {
  /** The game begins. */
  onGo: () => void;
  readyImagePath?: string;
  goImagePath?: string;
  readySound?: string;
  goSound?: string;
}

const READY_AT = 300;
const GO_AT = 1300;
const END_AT = 1800;

/** Counts the player in: "Ready", "Go!", and off. */
export function ReadyGo({
  onGo,
  readyImagePath,
  goImagePath,
  readySound = `${IMAGE_CDN_URL}/game/ready_tick.mp3`,
  goSound = `${IMAGE_CDN_URL}/game/go_whoosh.mp3`,
}: ReadyGoProps) {
  const [sign, setSign] = useState<'ready' | 'go'>();
  const ready = useSound(readySound);
  const go = useSound(goSound);
  const begin = useEffectEvent(onGo);
  useEffect(() => {
    const timers = [
      setTimeout(() => {
        ready.play();
        setSign('ready');
      }, READY_AT),
      setTimeout(() => {
        go.play();
        setSign('go');
      }, GO_AT),
      setTimeout(() => {
        setSign(undefined);
        begin();
      }, END_AT),
    ];
    return () => timers.forEach(clearTimeout);
  }, [ready, go]);
  if (!sign) return null;
  return sign === 'ready' ? (
    <GameSign key="ready" text={i18n.t('GameReady')} imagePath={readyImagePath} />
  ) : (
    <GameSign key="go" text={i18n.t('GameGo')} imagePath={goImagePath} />
  );
}
