import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { LongButton } from '@/ui';
import { isPasswordValid, NewPasswordFields, useFocusWhenComplete } from '../shared';

interface NewPasswordProps {
  username: string;
  canSignUp: boolean;
  isBusy?: boolean;
  onSignUp: (password: string) => void;
}

export function NewPassword({ username, canSignUp, isBusy, onSignUp }: NewPasswordProps) {
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const isLongEnough = isPasswordValid(password);
  const isSameAsUsername = password !== '' && password === username;
  const isComplete = isLongEnough && !isSameAsUsername && password === repeated;
  const button = useFocusWhenComplete(isComplete);
  return (
    <>
      <NewPasswordFields
        isSmall
        password={password}
        onChangePassword={setPassword}
        isWrong={!isLongEnough}
        fault={isSameAsUsername ? i18n.t('UsernamePasswordEqualErrorText') : undefined}
        repeated={repeated}
        onChangeRepeated={setRepeated}
        mismatchText={i18n.t('PasswordErrorMessage')}
      />
      <LongButton
        ref={button}
        text={i18n.t('SignUpComplete')}
        active={isComplete && canSignUp}
        isBusy={isBusy}
        onPress={() => onSignUp(password)}
        containerStyle={styles.button}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 8 } });
