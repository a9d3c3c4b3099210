import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { supportAddress } from '@/api/supportAddress';
import { i18n } from '@/i18n';
import { useAuth, useGoBack, type OnboardingParams } from '@/session';
import { LongButton, Text } from '@/ui';
import { AccountPage, MascotSays } from '../shared';

/** Says that the verified address belongs to the account `takenBy`, or, if that is undefined, to no account. */
export function EndForm({ takenBy }: { takenBy?: string }) {
  const navigation = useNavigation<StackNavigationProp<OnboardingParams>>();
  const goBack = useGoBack();
  const emailAddress = useAuth((state) => supportAddress(state.regionCode));
  const handleConfirm = () => (takenBy === undefined ? navigation.popToTop() : goBack());
  return (
    <AccountPage
      title={i18n.t('EmailVerification')}
      footer={<LongButton text={i18n.t('Confirm')} onPress={handleConfirm} />}
    >
      <MascotSays>
        {takenBy === undefined ? (
          i18n.t('NoAccountFoundEmail')
        ) : (
          <>
            {i18n.t('AlreadyVerifiedEmailGuide1')}
            <Text style={styles.name}>{takenBy}</Text>
            {`\n${i18n.t('VerifiedButNotMyAccount')}\n${i18n.t('ContactHelp', { emailAddress })}`}
          </>
        )}
      </MascotSays>
    </AccountPage>
  );
}

const styles = StyleSheet.create({ name: { fontWeight: 'bold' } });
