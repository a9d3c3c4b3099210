import { useState } from 'react';
import { AddressForm } from './AddressForm';
import { CodeForm } from './CodeForm';
import { EndForm } from './EndForm';
import { useCodeMail } from './useCodeMail';

type Step = 'address' | 'code' | { takenBy?: string };

/**
 * Proves that an address belongs to the player. Signed in, it is linked to the account; signed out, it leads to the
 * account whose password the player has forgotten.
 */
export function EmailVerificationScreen() {
  const [address, setAddress] = useState('');
  const [step, setStep] = useState<Step>('address');
  const mail = useCodeMail(address);

  if (typeof step === 'object') return <EndForm {...step} />;
  if (step === 'code')
    return (
      <CodeForm
        address={address}
        mail={mail}
        onTaken={(takenBy) => setStep({ takenBy })}
        onNoAccount={() => setStep({})}
      />
    );
  const handleSend = () => {
    setStep('code');
    void mail.send();
  };
  return <AddressForm address={address} onChange={setAddress} onSend={handleSend} />;
}
