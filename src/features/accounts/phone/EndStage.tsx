import { i18n } from '@/i18n';
import { useAuth, useGoBack } from '@/session';
import { LongButton, Text } from '@/ui';
import { AccountPage, supportAddress } from '../shared';
import type { PhoneCheckEnd } from './judgePhoneCheck';
import { phoneStyles } from './phoneStyles';

/** The number is proved but leads no further: the screen says why. */
export function EndStage({ end }: { end: PhoneCheckEnd }) {
  const goBack = useGoBack();
  const regionCode = useAuth((state) => state.regionCode);
  return (
    <AccountPage footer={<LongButton text={i18n.t('GoToFirstStage')} onPress={() => goBack()} />}>
      {end.kind === 'unknown' ? (
        <Text style={phoneStyles.guide}>{i18n.t('NoAccountFoundPhoneNumber')}</Text>
      ) : (
        <Text style={phoneStyles.guide}>
          {i18n.t('AlreadyVerifiedGuide1')}
          <Text style={phoneStyles.strong}>{end.username}</Text>
          {i18n.t('AlreadyVerifiedGuide2')}
          {'\n\n'}
          {i18n.t('VerifiedButNotMyAccount')}
          {'\n'}
          {i18n.t('ContactHelp', { emailAddress: supportAddress(regionCode) })}
        </Text>
      )}
    </AccountPage>
  );
}
