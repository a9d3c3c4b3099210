import type { StyleProp, TextStyle } from 'react-native';
import { i18n } from '@/i18n';
import { Text } from '@/ui';
import { formatWait } from './formatWait';

interface BonusAdRemainTimeProps {
  /** Milliseconds until the next ad brings POP. */
  wait: number;
  /** The text when the player can watch an ad now. */
  canRewardContent: string;
  textStyle?: StyleProp<TextStyle>;
}

export const BonusAdRemainTime = ({ wait, canRewardContent, textStyle }: BonusAdRemainTimeProps) => (
  <Text style={textStyle}>
    {wait > 0 ? `${i18n.t('RemainedTime')} ${formatWait(wait)}` : canRewardContent}
  </Text>
);
