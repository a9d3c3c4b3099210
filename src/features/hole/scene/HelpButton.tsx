import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18n } from '@/i18n';
import { useAuth } from '@/session';
import { OverlayV2, Picture, PressableOpacity, SCREEN_HEIGHT } from '@/ui';
import { helpPicture, IMAGE_URLS } from './pictures';

/** What may come out of the hole. */
export function HelpButton() {
  const { top } = useSafeAreaInsets();
  const regionCode = useAuth((state) => state.regionCode);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <PressableOpacity
        onPress={() => setIsOpen(true)}
        aria-label={i18n.t('HoleHelp')}
        style={[styles.button, { top: top + 66 }]}
      >
        <Picture source={IMAGE_URLS.HELP_BUTTON} size={45} style={styles.sign} />
      </PressableOpacity>
      <OverlayV2 isVisible={isOpen} onBackdropPress={close} label={i18n.t('HoleHelp')}>
        <PressableOpacity activeOpacity={1} onPress={close} aria-label={i18n.t('LabelClose')}>
          <Picture source={helpPicture(regionCode)} size={HEIGHT} style={styles.help} />
        </PressableOpacity>
      </OverlayV2>
    </>
  );
}

const HEIGHT = 0.56 * SCREEN_HEIGHT;

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 14 },
  sign: { width: 45, height: 45 },
  help: { width: 0.45 * SCREEN_HEIGHT, height: HEIGHT, borderRadius: 15 },
});
