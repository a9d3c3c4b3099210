import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { IMAGE_CDN_URL } from '@/api/config';
import { i18n } from '@/i18n';
import { haptics } from '@/platform/haptics';
import { MotionView } from '@/platform/motion';
import { navigate } from '@/session';
import { GameTitle, LongButton, Picture, Text, ThemeColors } from '@/ui';
import { Page } from '@/ui/page';
import { playOnce } from '@/ui/rewards';

const leapIn = [{ scale: 0.4, opacity: 0 }, { at: 0.5, scale: 1.12 }, { at: 0.75, scale: 0.96 }, {}];

function cheer() {
  haptics.trigger('impactHeavy');
  return playOnce(`${IMAGE_CDN_URL}/creator/success.mp3`);
}

/** Thanks the creator and leads back to the tabs. The empty header has no back arrow: it would lead to the disclaimer. */
export function SubmissionCompleteScreen() {
  useEffect(cheer, []);
  return (
    <Page header={<View />}>
      <View style={styles.middle}>
        <MotionView frames={leapIn} duration={700}>
          <Picture source={`${IMAGE_CDN_URL}/creator/submitted.png`} size={220} style={styles.picture} />
        </MotionView>
        <GameTitle
          text={i18n.t('SubmissionComplete')}
          fontSize={27}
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
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 22, paddingHorizontal: 24 },
  picture: { width: 220, height: 220 },
  message: {
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
    textWrap: 'balance',
    color: ThemeColors.body,
  },
  button: { width: '90%', marginTop: 10 },
});
