import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { useHardwareBackButton, useGoBack } from '@/session';
import { LongButton, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';
import { GatePage } from '../gates/GatePage';

interface ScreenTroubleProps {
  text: string;
  onTryAgain: () => void;
}

/** Shown in place of a screen that cannot be shown: says why, and offers to try again or to go back. */
export function ScreenTrouble({ text, onTryAgain }: ScreenTroubleProps) {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { type, index } = navigation.getState() ?? {};
  const isOtherTab = type === 'tab' && index !== 0;
  // On another tab, with no screen to go back to, the back button leads to the first tab.
  const handleBack = () => goBack({ reset: isOtherTab && !navigation.canGoBack() });
  useHardwareBackButton(handleBack);
  return (
    <GatePage>
      <Text role="alert" style={styles.text}>
        {text}
      </Text>
      <View style={styles.buttons}>
        <LongButton text={i18n.t('LabelTryAgain')} onPress={onTryAgain} containerStyle={styles.button} />
        {(navigation.canGoBack() || isOtherTab) && (
          <LongButton
            text={i18n.t('LabelBack')}
            onPress={handleBack}
            containerStyle={[styles.button, styles.back]}
          />
        )}
      </View>
    </GatePage>
  );
}

const styles = StyleSheet.create({
  text: { marginHorizontal: 30, fontSize: 17, lineHeight: 25, textAlign: 'center', color: ThemeColors.body },
  buttons: { marginTop: 24, gap: 12 },
  button: { width: 0.6 * SCREEN_WIDTH },
  back: { backgroundColor: ThemeColors.purple },
});
