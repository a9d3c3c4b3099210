import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { isKoreanEdition } from '@/platform/locale/contract';
import { useAuth, type MainParams } from '@/session';
import { closeKeyboard, FormInput, LongButton, Text, ThemeColors, TransparentButton, useBusy } from '@/ui';
import { AccountPage, MascotSays, useFocusOnOpen } from '../shared';
import { filterPhoneNumber, isPhoneNumberValid } from './phoneNumber';
import { requestPhoneCode } from './requestPhoneCode';

interface NumberStageProps {
  number: string;
  onChangeNumber: (number: string) => void;
  /** Gets the number to which the code was sent: the player may have changed the field since. */
  onSent: (number: string) => void;
}

/** Takes the phone number and has a code sent to it. */
export function NumberStage({ number, onChangeNumber, onSent }: NumberStageProps) {
  // `uid` is 0 if the player is signed out, and wants to set a new password.
  const { uid, username } = useAuth((state) => state.userInfo);
  const isValid = isPhoneNumberValid(number);
  const [isSending, run] = useBusy();
  const field = useFocusOnOpen();

  const send = async () => {
    if (await requestPhoneCode(number)) closeKeyboard(() => onSent(number));
  };
  const handleSend = () => {
    if (isValid) void run(send);
  };
  return (
    <AccountPage
      footer={
        <>
          <LongButton
            text={i18n.t('SendCertificationNumber')}
            active={isValid}
            isBusy={isSending}
            onPress={handleSend}
          />
          {uid !== 0 && <MailInstead />}
        </>
      }
    >
      <MascotSays>
        {uid === 0 ? (
          `${i18n.t('ResetPasswordGuide1')}\n${i18n.t('ResetPasswordGuide2')}`
        ) : (
          <>
            <Text style={styles.name}>{username}</Text>
            {`${i18n.t('UserWelcomeNoName')}\n${i18n.t('InputPhoneForProtection')}`}
          </>
        )}
      </MascotSays>
      <View style={styles.row}>
        <Text style={styles.country}>{'🇰🇷+82'}</Text>
        <FormInput
          ref={field}
          value={number}
          onChangeText={(typed) => onChangeNumber(filterPhoneNumber(typed))}
          onSubmitEditing={handleSend}
          blurOnSubmit={false}
          inputMode="numeric"
          autoComplete="tel-national"
          placeholder="010-1234-5678"
          aria-label={i18n.t('LabelPhoneNumber')}
          containerStyle={styles.field}
        />
      </View>
    </AccountPage>
  );
}

/** Outside the Korean edition a mail address counts as well, and few players there have a Korean number. */
function MailInstead() {
  const navigation = useNavigation<StackNavigationProp<MainParams>>();
  const isKorean = useAuth((state) => isKoreanEdition(state.regionCode));
  if (isKorean) return null;
  return (
    <TransparentButton
      text={i18n.t('EmailVerification')}
      onPress={() => navigation.replace('EmailVerification')}
      textStyle={styles.mail}
    />
  );
}

const styles = StyleSheet.create({
  name: { fontWeight: 'bold' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  country: { fontSize: 18, color: ThemeColors.titleActive },
  field: { flex: 1, width: undefined, minWidth: 0, borderRadius: 20 },
  mail: { fontSize: 15, color: ThemeColors.primary },
});
