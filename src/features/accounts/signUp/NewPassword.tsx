import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { i18n } from '@/i18n';
import { LongButton } from '@/ui';
import { FieldLabel, Hint, isPasswordValid, PasswordField, useReadyButton } from '../shared';

interface NewPasswordProps {
  username: string;
  canSignUp: boolean;
  isBusy?: boolean;
  onSignUp: (password: string) => void;
}

export function NewPassword({ username, canSignUp, isBusy, onSignUp }: NewPasswordProps) {
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const repeatedField = useRef<TextInput>(null);

  const isLongEnough = isPasswordValid(password);
  const isUsername = password !== '' && password === username;
  const isEqual = password === repeated;
  const isComplete = isLongEnough && !isUsername && isEqual;
  const button = useReadyButton(isComplete);
  return (
    <>
      <FieldLabel text={i18n.t('Password')} isSmall />
      <PasswordField
        autoFocus
        isNew
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={() => repeatedField.current?.focus()}
        placeholder={i18n.t('PasswordPlaceHolder')}
        aria-label={i18n.t('Password')}
      />
      <Hint text={i18n.t('PasswordGuide')} isError={!isLongEnough} />
      {isUsername && <Hint isError text={i18n.t('UsernamePasswordEqualErrorText')} />}
      <FieldLabel text={i18n.t('PasswordReEnter')} isSmall />
      <PasswordField
        ref={repeatedField}
        isNew
        value={repeated}
        onChangeText={setRepeated}
        placeholder={i18n.t('PasswordReEnterGuide')}
        aria-label={i18n.t('PasswordReEnter')}
      />
      {!isEqual && <Hint isError text={i18n.t('PasswordErrorMessage')} />}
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

const styles = StyleSheet.create({ button: { marginTop: 14 } });
