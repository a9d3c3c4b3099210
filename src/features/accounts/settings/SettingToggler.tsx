import {
  Platform,
  StyleSheet,
  Switch,
  View,
  type StyleProp,
  type SwitchProps,
  type ViewStyle,
} from 'react-native';
import { Text, ThemeColors } from '@/ui';

interface SettingTogglerProps extends SwitchProps {
  label: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A switch with its name. */
export function SettingToggler({ label, containerStyle, ...rest }: SettingTogglerProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Text style={styles.label}>{label}</Text>
      <Switch
        aria-label={label}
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

/** Phones have a switch of their own size; a browser's is small, and its thumb has a second colour when on. */
const inBrowser =
  Platform.OS === 'web' ? { activeThumbColor: ThemeColors.white, style: { width: 64, height: 32 } } : {};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flex: 1, fontSize: 16, fontWeight: 'bold', color: ThemeColors.titleActive },
});
