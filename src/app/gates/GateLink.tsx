import { StyleSheet } from 'react-native';
import { TextLink, ThemeColors } from '@/ui';

/** A small link to a page outside the app. */
export const GateLink = ({ title, url }: { title: string; url: string }) => (
  <TextLink text={title} url={url} style={styles.link} />
);

const styles = StyleSheet.create({
  link: { marginTop: 20, padding: 6, fontSize: 12, color: ThemeColors.body, textDecorationLine: 'underline' },
});
