import type { StyleProp, ViewStyle } from 'react-native';
import { i18n, type TextKey } from '@/i18n';
import { IconButton as RoundIconButton, type IconName } from '@/ui';

const looks = {
  shop: { icon: 'cart-outline', size: 24, label: 'Shop' },
  adventure: { icon: 'game-controller-outline', size: 24, label: 'LabelAdventures' },
  setting: { icon: 'settings-sharp', size: 20, label: 'Settings' },
} as const satisfies Record<string, { icon: IconName; size: number; label: TextKey }>;

interface IconButtonProps {
  type: keyof typeof looks;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** True when the button leads to something new. */
  showRedDot?: boolean;
}

/** A round button in the header of the home tab. */
export function IconButton({ type, showRedDot, ...rest }: IconButtonProps) {
  const { label, ...look } = looks[type];
  return <RoundIconButton {...look} {...rest} label={i18n.t(label)} hasNews={showRedDot} />;
}
