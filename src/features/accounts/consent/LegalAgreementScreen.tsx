import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StatusBar } from '@/platform/StatusBar';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IMAGE_CDN_URL, PRIVACY_POLICY_URL } from '@/api/config';
import { i18n } from '@/i18n';
import { useHardwareBackButton, useGoBack, type OnboardingParams } from '@/session';
import {
  Icon,
  LongButton,
  Picture,
  PressableOpacity,
  SCREEN_HEIGHT,
  Text,
  TextLink,
  ThemeColors,
} from '@/ui';
import { AgreeButton } from './AgreeButton';

const NOTICE_HEIGHT = 0.45 * SCREEN_HEIGHT;
/** The column is as wide as the notice picture. */
const NOTICE_WIDTH = (NOTICE_HEIGHT * 300) / 349;

/** Asks for the consents that Korean law requires before an account is made. */
export function LegalAgreementScreen() {
  const navigation = useNavigation<StackNavigationProp<OnboardingParams>>();
  const goBack = useGoBack();
  useHardwareBackButton();
  const { top, bottom } = useSafeAreaInsets();
  const [agreesToData, setAgreesToData] = useState(false);
  const [isOldEnough, setIsOldEnough] = useState(false);
  const agreesToAll = agreesToData && isOldEnough;
  const handlePressAll = () => {
    setAgreesToData(!agreesToAll);
    setIsOldEnough(!agreesToAll);
  };
  return (
    <>
      <StatusBar style="dark" />
      <ScrollView
        bounces={false}
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingTop: top + 16, paddingBottom: bottom + 24 }]}
      >
        <Picture
          source={`${IMAGE_CDN_URL}/etc/legalNotice.png`}
          label={i18n.t('LegalNotice')}
          style={styles.notice}
        />
        <Text style={styles.description}>
          {i18n.t('LegalPermissionDesc1')}{' '}
          <TextLink text={i18n.t('PrivacyPolicy')} url={PRIVACY_POLICY_URL} style={styles.link} />
          {i18n.t('LegalPermissionDesc2')}
        </Text>
        <View style={styles.consents}>
          <AgreeButton content={i18n.t('LegalAgreeAll')} isChecked={agreesToAll} onPress={handlePressAll} />
          <AgreeButton
            isSubAgree
            content={i18n.t('LegalAgreeData')}
            isChecked={agreesToData}
            onPress={() => setAgreesToData(!agreesToData)}
          />
          <AgreeButton
            isSubAgree
            content={i18n.t('LegalAgreeAge')}
            isChecked={isOldEnough}
            onPress={() => setIsOldEnough(!isOldEnough)}
          />
        </View>
        <LongButton
          text={i18n.t('LegalStart')}
          active={agreesToAll}
          onPress={() => navigation.navigate('SignUp')}
          containerStyle={[styles.start, !agreesToAll && styles.resting]}
        />
      </ScrollView>
      <PressableOpacity
        activeOpacity={0.5}
        hitSlop={20}
        onPress={() => goBack()}
        aria-label={i18n.t('LabelBack')}
        style={[styles.back, { top: top + 15 }]}
      >
        <Icon name="chevron-back" size={25} color={ThemeColors.black} />
      </PressableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFF8FD' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  notice: { width: NOTICE_WIDTH, height: NOTICE_HEIGHT },
  description: {
    width: NOTICE_WIDTH,
    marginVertical: 14,
    color: '#6825dc',
    fontSize: 12,
    lineHeight: 15,
  },
  consents: { width: NOTICE_WIDTH },
  link: { fontWeight: 'bold', textDecorationLine: 'underline' },
  start: { width: 0.8 * NOTICE_WIDTH, marginTop: 6 },
  resting: { backgroundColor: ThemeColors.lightGray },
  back: { position: 'absolute', left: 20 },
});
