import { StatusBar } from '@/platform/StatusBar';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { shiftToLocalTime } from '@/i18n/time';
import { setIsLoading, signOut, useAuth } from '@/session';
import { CrowdPicture, LongButton, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';

/** Tells a barred player why and until when; the button leads back to the start. */
export function PenaltyScreen() {
  const penalty = useAuth((state) => state.userPenalty);
  const handleLeave = () => {
    signOut();
    // Closes the loading stack, which shows this screen.
    setIsLoading(false);
  };
  if (!penalty)
    return (
      <View style={styles.page}>
        <ActivityIndicator size={25} color={ThemeColors.primary} />
      </View>
    );
  return (
    <View style={styles.page}>
      <StatusBar style="light" />
      <CrowdPicture style={styles.backdrop} />
      <View style={styles.box}>
        <Text style={[styles.text, styles.name]}>{`@${penalty.user.username}`}</Text>
        <Text role="heading" style={[styles.text, styles.title]}>
          {i18n.t('AccountPenalty')}
        </Text>
        <Text style={[styles.text, styles.reason]}>{penalty.description}</Text>
        <Text style={styles.text}>
          {i18n.t('Until')} {shiftToLocalTime(penalty.until).format('YYYY-MM-DD HH:mm:ss')}
        </Text>
        <Text style={styles.text}>{i18n.t('ContactTo')}</Text>
      </View>
      <LongButton text={i18n.t('GoToFirstStage')} containerStyle={styles.button} onPress={handleLeave} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ThemeColors.black },
  backdrop: { position: 'absolute', inset: 0, width: '100%', height: '100%', opacity: 0.2 },
  box: {
    width: 0.9 * SCREEN_WIDTH,
    padding: 16,
    gap: 6,
    borderWidth: 1,
    borderColor: ThemeColors.white,
    borderRadius: 5,
  },
  text: { color: ThemeColors.white },
  name: { fontSize: 15 },
  title: { fontSize: 35, fontWeight: 'bold' },
  reason: { lineHeight: 25 },
  button: { marginTop: 30 },
});
