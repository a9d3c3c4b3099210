import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ImageAssets, SCREEN_WIDTH, ThemeColors } from '../theme';
import { LongButton, Picture, Text, type PictureSource } from '../widgets';

interface EmptyStateProps {
  text: string;
  picture?: PictureSource;
  buttonText?: string;
  onPress?: () => void;
  isBusy?: boolean;
  isDark?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A picture, a line and what to do next, where there is nothing else to show. */
export function EmptyState({
  text,
  picture = ImageAssets.loadingRiriro,
  buttonText,
  onPress,
  isBusy,
  isDark,
  containerStyle,
}: EmptyStateProps) {
  return (
    <View style={[styles.box, containerStyle]}>
      <Picture source={picture} size={110} style={styles.picture} />
      <Text style={[styles.text, isDark && styles.onDark]}>{text}</Text>
      {buttonText && (
        <LongButton text={buttonText} onPress={onPress} isBusy={isBusy} containerStyle={styles.button} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 14, padding: 24 },
  picture: { width: 110, height: 110 },
  text: {
    fontSize: 16,
    lineHeight: 23,
    color: ThemeColors.lightblueGray,
    textAlign: 'center',
    textWrap: 'balance',
  },
  onDark: { color: ThemeColors.white },
  button: { width: SCREEN_WIDTH * 0.56, minWidth: 210, marginTop: 6 },
});
