import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { i18n } from '@/i18n';
import { isKoreanEdition } from '@/platform/locale/contract';
import { useAuth, type OnboardingParams } from '@/session';
import { CircleButton, closeKeyboard, FormInput, plainKeyboard, ThemeColors, TransparentButton } from '@/ui';
import {
  AccountPage,
  FieldLabel,
  filterUsername,
  Hint,
  isPasswordValid,
  isUsernameValid,
  PasswordField,
  useFocusOnOpen,
} from '../shared';
import { useSignIn } from './useSignIn';

export function SignInScreen() {
  const navigation = useNavigation<StackNavigationProp<OnboardingParams>>();
  const isKorean = useAuth((state) => isKoreanEdition(state.regionCode));
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const entered = `${username} ${password}`;
  /** What the back end has refused. The player may have corrected it before the answer came: then nothing is wrong. */
  const [refused, setRefused] = useState('');
  const [isBusy, signIn] = useSignIn(() => setRefused(entered));
  const nameField = useFocusOnOpen();
  const passwordField = useRef<TextInput>(null);

  const isRefused = refused === entered;
  const isReady = isUsernameValid(username) && isPasswordValid(password) && !isRefused && !isBusy;
  const handleSignIn = () => {
    if (isReady) void signIn(username, password);
  };
  return (
    <AccountPage title={i18n.t('SignIn')} onBack={() => navigation.popToTop()}>
      <FieldLabel text={i18n.t('Id')} />
      <FormInput
        ref={nameField}
        value={username}
        onChangeText={(typed) => {
          setUsername(filterUsername(typed));
          setRefused('');
        }}
        onSubmitEditing={() => passwordField.current?.focus()}
        blurOnSubmit={false}
        autoCapitalize="none"
        autoCorrect={false}
        {...plainKeyboard}
        autoComplete="username"
        placeholder={i18n.t('IdPlaceHolder')}
        aria-label={i18n.t('Id')}
        containerStyle={styles.field}
      />
      <FieldLabel text={i18n.t('Password')} />
      <View style={styles.row}>
        <PasswordField
          ref={passwordField}
          value={password}
          onChangeText={(typed) => {
            setPassword(typed);
            setRefused('');
          }}
          onSubmitEditing={handleSignIn}
          placeholder={i18n.t('PasswordPlaceHolder')}
          aria-label={i18n.t('Password')}
          containerStyle={styles.field}
        />
        <CircleButton isBusy={isBusy} active={isReady} onPress={handleSignIn} label={i18n.t('SignIn')} />
      </View>
      <Hint isError text={isRefused ? i18n.t('WrongPassword') : ''} />
      <TransparentButton
        text={i18n.t('SignUpMessage')}
        textStyle={styles.other}
        onPress={() => navigation.navigate('SignUp')}
      />
      <TransparentButton
        text={i18n.t('LoginForgetMessage')}
        textStyle={styles.other}
        onPress={() =>
          closeKeyboard(() => navigation.navigate(isKorean ? 'PhoneNumVerification' : 'EmailVerification'))
        }
      />
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  field: { width: 220, flexShrink: 1 },
  other: { color: ThemeColors.darkGray },
});
