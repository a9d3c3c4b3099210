import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { LongButton, Text, ThemeColors, useBusy } from '@/ui';
import { AccountPage, CodeField, MascotSays, useResendPause } from '../shared';
import { CodeErrors } from './CodeErrors';
import type { PhoneCheckEnd } from './judgePhoneCheck';
import { requestPhoneCode } from './requestPhoneCode';
import { usePhoneCheck } from './usePhoneCheck';

interface CodeStageProps {
  number: string;
  onEnd: (end: PhoneCheckEnd) => void;
}

/** Takes the code that was sent to the number. */
export function CodeStage({ number, onEnd }: CodeStageProps) {
  const { seconds, restart } = useResendPause();
  const { isChecking, errors, clearErrors, submit } = usePhoneCheck(number, onEnd);
  const [isSending, run] = useBusy();
  const handleOpen = useEffectEvent(restart);
  useEffect(() => handleOpen(), []);

  const resend = async () => {
    clearErrors();
    await requestPhoneCode(number);
    restart();
  };
  return (
    <AccountPage
      footer={
        <>
          <CodeErrors errors={errors} />
          {seconds > 0 ? (
            <Text style={styles.countDown}>
              {i18n.t('ResendCertificationNumberCountDown', { countDown: seconds })}
            </Text>
          ) : (
            <LongButton
              text={i18n.t('ResendCertificationNumber')}
              isBusy={isSending}
              onPress={() => void run(resend)}
            />
          )}
        </>
      }
    >
      <MascotSays>
        <Text style={styles.number}>{`+82 ${number}`}</Text>
        {`\n${i18n.t('InputCertificationNumber')}`}
      </MascotSays>
      <CodeField isBusy={isChecking} onSubmit={submit} />
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  number: { fontWeight: 'bold' },
  countDown: { padding: 16, fontSize: 15, textAlign: 'center', color: ThemeColors.darkGray },
});
