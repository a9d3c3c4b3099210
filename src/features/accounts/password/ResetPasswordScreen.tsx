import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import type { OnboardingParams } from '@/session';
import { closeKeyboard, LongButton, Text } from '@/ui';
import { AccountPage, MascotSays } from '../shared';
import { ResetPasswordForm } from './ResetPasswordForm';

/** Greets the player whose account was found, then takes the new password. */
export function ResetPasswordScreen() {
  const { username, accessToken } = useRoute<RouteProp<OnboardingParams, 'ResetPasswordScreen'>>().params;
  const [isGreeting, setIsGreeting] = useState(true);
  if (!isGreeting) return <ResetPasswordForm accessToken={accessToken} />;
  return (
    <AccountPage
      footer={
        <LongButton
          text={i18n.t('ResetPassword')}
          onPress={() => closeKeyboard(() => setIsGreeting(false))}
        />
      }
    >
      <MascotSays>
        <Text style={styles.name}>{username}</Text>
        {`${i18n.t('UserWelcomeNoName')}\n${i18n.t('ResetPasswordChange')}\n${i18n.t('ResetPasswordLogout')}`}
      </MascotSays>
    </AccountPage>
  );
}

const styles = StyleSheet.create({ name: { fontWeight: 'bold' } });
