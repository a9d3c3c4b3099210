import { StyleSheet } from 'react-native';
import { PRIVACY_POLICY_URL, TERMS_URL } from '@/api/config';
import { i18n } from '@/i18n';
import { Text, TextLink, ThemeColors } from '@/ui';

export function LegalLine() {
  return (
    <Text style={styles.line}>
      {i18n.t('StartLegalBeginning')}
      <TextLink text={i18n.t('StartLegalTerms')} url={TERMS_URL} style={styles.link} />
      {i18n.t('StartLegalMiddle')}
      <TextLink text={i18n.t('StartLegalPrivacy')} url={PRIVACY_POLICY_URL} style={styles.link} />
      {i18n.t('StartLegalEnd')}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: {
    width: 252,
    color: ThemeColors.lighterGray,
    fontSize: 13,
    lineHeight: 18,
    fontWeight: '300',
    textAlign: 'center',
  },
  link: { color: ThemeColors.white, fontWeight: 'bold' },
});
