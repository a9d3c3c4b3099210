import {
  Platform,
  StyleSheet,
  Switch,
  View,
  type StyleProp,
  type SwitchProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ThemeColors } from '../theme';
import { Text } from '../widgets';

interface SettingTogglerProps extends SwitchProps {
  label: string;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** A switch with its name. */
export function SettingToggler({ label, containerStyle, labelStyle, ...rest }: SettingTogglerProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      <Switch
        // Phones' switches know no `aria-label`.
        accessibilityLabel={label}
        hitSlop={10}
        thumbColor={ThemeColors.white}
        trackColor={{ false: ThemeColors.lightGray, true: ThemeColors.darkPurple }}
        ios_backgroundColor={ThemeColors.lighterGray}
        {...inBrowser}
        {...rest}
      />
    </View>
  );
}

/** Without these, the switch would be small in browsers, and its thumb would change colour when it is on. */
const inBrowser =
  Platform.OS === 'web' ? { activeThumbColor: ThemeColors.white, style: { width: 64, height: 32 } } : {};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flex: 1, fontSize: 16, fontWeight: 'bold', color: ThemeColors.titleActive },
});
