import { StyleSheet, View } from 'react-native';
import { IMAGE_CDN_URL } from '@/api/config';
import { i18n } from '@/i18n';
import { navigate } from '@/session';
import { LongButton, Picture, StrokeText, Text, ThemeColors } from '@/ui';
import { Page } from '@/ui/page';

/** Thanks the creator and leads back to the tabs. */
export const SubmissionCompleteScreen = () => (
  <Page header={<View />}>
    <View style={styles.middle}>
      <Picture source={`${IMAGE_CDN_URL}/creator/submitted.png`} size={220} style={styles.picture} />
      <StrokeText
        text={i18n.t('SubmissionComplete')}
        fontSize={28}
        color={ThemeColors.white}
        strokeColor="#A01E8C"
        strokeWidth={6}
      />
      <Text style={styles.message}>{i18n.t('SubmissionMessage')}</Text>
      <LongButton
        text={i18n.t('Confirmed')}
        onPress={() => navigate('Bottom')}
        containerStyle={styles.button}
      />
    </View>
  </Page>
);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 22, paddingHorizontal: 24 },
  picture: { width: 220, height: 220 },
  message: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: ThemeColors.body },
  button: { width: '90%', marginTop: 10 },
});
