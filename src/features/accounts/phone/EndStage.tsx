import { StyleSheet } from 'react-native';
import { supportAddress } from '@/api/supportAddress';
import { i18n } from '@/i18n';
import { useAuth, useGoBack } from '@/session';
import { LongButton, Text } from '@/ui';
import { AccountPage, MascotSays } from '../shared';
import type { PhoneCheckEnd } from './judgePhoneCheck';

/** Says why the check ends here: another account has the number, or a signed-out player has no account with it. */
export function EndStage({ end }: { end: PhoneCheckEnd }) {
  const goBack = useGoBack();
  const emailAddress = useAuth((state) => supportAddress(state.regionCode));
  return (
    <AccountPage footer={<LongButton text={i18n.t('GoToFirstStage')} onPress={() => goBack()} />}>
      <MascotSays>
        {end.kind === 'unknown' ? (
          i18n.t('NoAccountFoundPhoneNumber')
        ) : (
          <>
            {i18n.t('AlreadyVerifiedGuide1')}
            <Text style={styles.name}>{end.username}</Text>
            {`${i18n.t('AlreadyVerifiedGuide2')}\n${i18n.t('VerifiedButNotMyAccount')}\n${i18n.t('ContactHelp', { emailAddress })}`}
          </>
        )}
      </MascotSays>
    </AccountPage>
  );
}

const styles = StyleSheet.create({ name: { fontWeight: 'bold' } });
