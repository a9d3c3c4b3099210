import { useState } from 'react';
import { AddressForm } from './AddressForm';
import { CodeForm } from './CodeForm';
import { EndForm } from './EndForm';
import { useCodeMail } from './useCodeMail';

/** The last step comes only if the address is of no use: another account, `takenBy`, has it, or no account at all. */
type Step = 'address' | 'code' | { takenBy?: string };

/**
 * Proves that an email address belongs to the player. If they are signed in, it is linked to their account. If they are signed
 * out, it finds the account whose password they have forgotten.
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
