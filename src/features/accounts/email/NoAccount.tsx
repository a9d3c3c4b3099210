import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { i18n } from '@/i18n';
import type { OnboardingParams } from '@/session';
import { LongButton } from '@/ui';
import { AccountPage, MascotSays } from '../shared';

/** Nobody has verified the address. */
export function NoAccount() {
  const navigation = useNavigation<StackNavigationProp<OnboardingParams>>();
  return (
    <AccountPage
      title={i18n.t('EmailVerification')}
      footer={<LongButton text={i18n.t('Confirm')} onPress={() => navigation.popToTop()} />}
    >
      <MascotSays>{i18n.t('NoAccountFoundEmail')}</MascotSays>
    </AccountPage>
  );
}
