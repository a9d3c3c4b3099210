import { StyleSheet, View } from 'react-native';
import { IMAGE_CDN2_URL } from '@/api/config';
import { i18n } from '@/i18n';
import { CommonOverlay, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';
import { PillButton } from '@/ui/page';
import { InteractivePreview } from '@/ui/squish';

const SAMPLE = `${IMAGE_CDN2_URL}/interactive_fidget/shark_zodav`;

interface SubmitInteractiveModalProps {
  isVisible: boolean;
  onPressCancel: () => void;
  onPressConfirm: () => void;
}

/** Lets players tap a sample of a fidget with two pictures, and choose whether to make one. */
export const SubmitInteractiveModal = ({
  isVisible,
  onPressCancel,
  onPressConfirm,
}: SubmitInteractiveModalProps) => (
  <CommonOverlay isVisible={isVisible} onBackdropPress={onPressCancel} label={i18n.t('AskInteractiveFidget')}>
    <View style={styles.box}>
      <Text style={styles.text}>{i18n.t('TappyFidgetDesc')}</Text>
      <InteractivePreview
        label={i18n.t('Preview')}
        defaultImagePath={`${SAMPLE}_basic.png`}
        pressedImagePath={`${SAMPLE}_tapped.png`}
        size={Math.round(SCREEN_WIDTH * 0.6)}
      />
      <PillButton text={i18n.t('MakeTappyFidget')} onPress={onPressConfirm} containerStyle={styles.button} />
      <PillButton
        text={i18n.t('MakeCommonFidget')}
        tone="sky"
        onPress={onPressCancel}
        containerStyle={styles.button}
      />
    </View>
  </CommonOverlay>
);

const styles = StyleSheet.create({
  box: {
    width: SCREEN_WIDTH * 0.8,
    alignItems: 'center',
    gap: 15,
    padding: 26,
    borderRadius: 28,
    backgroundColor: ThemeColors.white,
  },
  text: {
    fontSize: 16,
    lineHeight: 23,
    fontWeight: 'bold',
    textAlign: 'center',
    color: ThemeColors.titleActive,
  },
  button: { alignSelf: 'stretch', minHeight: 46, borderRadius: 23 },
});
