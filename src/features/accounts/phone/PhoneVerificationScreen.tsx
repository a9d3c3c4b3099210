import { useState } from 'react';
import { CodeStage } from './CodeStage';
import { EndStage } from './EndStage';
import type { PhoneCheckEnd } from './judgePhoneCheck';
import { NumberStage } from './NumberStage';

type Stage = { kind: 'number' } | { kind: 'code' } | PhoneCheckEnd;

/**
 * Proves that the player holds a Korean mobile number. Signed in, the number then secures the account; signed out, it
 * leads to the account that holds it.
 */
export function PhoneVerificationScreen() {
  const [stage, setStage] = useState<Stage>({ kind: 'number' });
  const [number, setNumber] = useState('');

  switch (stage.kind) {
    case 'number':
      return (
        <NumberStage number={number} onChangeNumber={setNumber} onSent={() => setStage({ kind: 'code' })} />
      );
    case 'code':
      return <CodeStage number={number} onEnd={setStage} />;
    default:
      return <EndStage end={stage} />;
  }
}
