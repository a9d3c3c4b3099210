import type { StyleProp, TextStyle } from 'react-native';
import { links } from '@/platform/links';
import { Text } from './Text';

interface TextLinkProps {
  text: string;
  url: string;
  style?: StyleProp<TextStyle>;
}

/** Words within a text that open a page outside the app. */
export const TextLink = ({ text, url, style }: TextLinkProps) => (
  <Text role="link" style={style} onPress={() => void links.openLink(url)}>
    {text}
  </Text>
);
