import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { Icon, Picture, PressableOpacity, softShadow, ThemeColors, type IconName } from '@/ui';

interface RoundButtonProps {
  onPress: () => void;
  /** Shown instead of the icon, over the whole button. */
  buttonImage?: string;
}

const roundButton = (icon: IconName, text: 'LabelStickers' | 'LabelPickFidget') =>
  function RoundButton({ onPress, buttonImage }: RoundButtonProps) {
    return (
      <PressableOpacity
        activeOpacity={0.6}
        aria-label={i18n.t(text)}
        onPress={onPress}
        style={[styles.button, !buttonImage && styles.plain]}
      >
        {buttonImage ? (
          <Picture source={buttonImage} size={40} style={styles.picture} />
        ) : (
          <Icon name={icon} size={22} color={ThemeColors.lightblueGray} />
        )}
      </PressableOpacity>
    );
  };

/** Opens the stickers. */
export const EmoticonButton = roundButton('happy-outline', 'LabelStickers');
/** Opens the picker of own fidgets. */
export const SearchItemButton = roundButton('search', 'LabelPickFidget');

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  plain: { borderRadius: 20, backgroundColor: ThemeColors.white, ...softShadow },
  picture: { width: 40, height: 40 },
});
