import { useState } from 'react';
import type { NpcCardEntry } from '../cards/cardsOf';
import { NpcSpeech } from './NpcSpeech';
import { excuseOf } from './excuses';

/** A character who is not ready for visitors yet says why. */
export function SoonNotice({ npc: { kind, info }, onClose }: { npc: NpcCardEntry; onClose: () => void }) {
  const [words] = useState(() => excuseOf(kind));
  return <NpcSpeech face={info.profileImagePath} title={info.title} words={words} onClose={onClose} />;
}
