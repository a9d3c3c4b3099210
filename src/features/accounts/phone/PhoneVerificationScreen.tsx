import { useState } from 'react';
import { CodeStage } from './CodeStage';
import { EndStage } from './EndStage';
import type { PhoneCheckEnd } from './judgePhoneCheck';
import { NumberStage } from './NumberStage';

type Stage = { kind: 'number' } | { kind: 'code'; number: string } | PhoneCheckEnd;

/**
 * Proves that the player has a Korean mobile number. The number then secures the account of a player who is signed in; one
 * who is signed out can set a new password for the account with this number.
 */
export function PhoneVerificationScreen() {
  const [stage, setStage] = useState<Stage>({ kind: 'number' });
  const [number, setNumber] = useState('');

  switch (stage.kind) {
    case 'number':
      return (
        <NumberStage
          number={number}
          onChangeNumber={setNumber}
          onSent={(sentTo) => setStage({ kind: 'code', number: sentTo })}
        />
      );
    case 'code':
      return <CodeStage number={stage.number} onEnd={setStage} />;
    default:
      return <EndStage end={stage} />;
  }
}
