import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { useAuth } from '@/session';
import { FormInput, LongButton, Text, ThemeColors } from '@/ui';
import { AccountPage, MascotSays } from '../shared';
import { isEmailAddress } from '@/platform/isEmailAddress';

interface AddressFormProps {
  address: string;
  onChange: (address: string) => void;
  onSend: () => void;
}

const LONGEST_ADDRESS = 51;

export function AddressForm({ address, onChange, onSend }: AddressFormProps) {
  const username = useAuth((state) => state.userInfo.username);
  const isValid = isEmailAddress(address);
  const problem = address === '' ? i18n.t('InputEmail') : i18n.t('EmailFormatError');
  return (
    <AccountPage
      title={i18n.t('EmailVerification')}
      footer={<LongButton text={i18n.t('SendEmailVerification')} active={isValid} onPress={onSend} />}
    >
      <MascotSays>
        {username
          ? i18n.t('GuideText', { username })
          : `${i18n.t('ResetPasswordGuide1')}\n${i18n.t('ResetPasswordGuideEmail')}`}
      </MascotSays>
      <Text aria-hidden style={styles.label}>
        {i18n.t('EmailAddress')}
      </Text>
      <FormInput
        autoFocus
        value={address}
        // A phone's keyboard adds a space after a suggested word, and the address would count as wrong.
        onChangeText={(typed) => onChange(typed.trim())}
        onSubmitEditing={() => isValid && onSend()}
        blurOnSubmit={false}
        maxLength={LONGEST_ADDRESS}
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        aria-label={i18n.t('EmailAddress')}
        containerStyle={styles.field}
      />
      <Text aria-live="polite" style={styles.problem}>
        {isValid ? '' : problem}
      </Text>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: 6, marginLeft: 6, fontSize: 18, fontWeight: 'bold', color: ThemeColors.black },
  field: { width: '100%', height: 60, borderRadius: 15, fontSize: 16, color: ThemeColors.black },
  problem: { marginLeft: 6, minHeight: 20, fontSize: 16, color: ThemeColors.primary },
});
