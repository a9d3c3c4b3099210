import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n';
import { Picture, PressableOpacity } from '@/ui';
import { raffleArt } from '../raffleArt';

const SIZE = 46;

export const RaffleHelpButton = ({
  onPress,
  style,
}: {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}) => (
  <PressableOpacity
    activeOpacity={0.8}
    hitSlop={4}
    onPress={onPress}
    aria-label={i18n.t('RaffleHelp')}
    style={style}
  >
    <Picture source={raffleArt('q2')} size={SIZE} style={styles.sign} />
  </PressableOpacity>
);

const styles = StyleSheet.create({ sign: { width: SIZE, height: SIZE } });
