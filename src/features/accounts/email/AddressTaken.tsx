import { StyleSheet } from 'react-native';
import { supportAddress } from '@/api/supportAddress';
import { i18n } from '@/i18n';
import { useAuth, useGoBack } from '@/session';
import { LongButton, Text } from '@/ui';
import { AccountPage, MascotSays } from '../shared';

/** Another account holds the address. */
export function AddressTaken({ username }: { username: string }) {
  const goBack = useGoBack();
  const emailAddress = useAuth((state) => supportAddress(state.regionCode));
  return (
    <AccountPage
      title={i18n.t('EmailVerification')}
      footer={<LongButton text={i18n.t('Confirm')} onPress={() => goBack()} />}
    >
      <MascotSays>
        {i18n.t('AlreadyVerifiedEmailGuide1')}
        <Text style={styles.name}>{username}</Text>
        {`\n${i18n.t('VerifiedButNotMyAccount')}\n${i18n.t('ContactHelp', { emailAddress })}`}
      </MascotSays>
    </AccountPage>
  );
}

const styles = StyleSheet.create({ name: { fontWeight: 'bold' } });
