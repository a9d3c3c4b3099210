import type { StyleProp, TextStyle } from 'react-native';
import { i18n } from '@/i18n';
import { Text } from '@/ui';
import { formatWait } from './formatWait';

interface BonusAdRemainTimeProps {
  /** Milliseconds. */
  wait: number;
  /** Shown when there is nothing to wait for. */
  canRewardContent: string;
  textStyle?: StyleProp<TextStyle>;
}

export const BonusAdRemainTime = ({ wait, canRewardContent, textStyle }: BonusAdRemainTimeProps) => (
  <Text style={textStyle}>
    {wait > 0 ? `${i18n.t('RemainedTime')} ${formatWait(wait)}` : canRewardContent}
  </Text>
);
