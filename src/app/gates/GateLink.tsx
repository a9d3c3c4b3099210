import { StyleSheet } from 'react-native';
import { links } from '@/platform/links';
import { Text, ThemeColors } from '@/ui';

/** A small notice that opens a page outside the app. */
export function GateLink({ title, url }: { title: string; url: string }) {
  return (
    <Text role="link" style={styles.link} onPress={() => void links.openLink(url)}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { marginTop: 20, padding: 6, fontSize: 12, color: ThemeColors.gray, textDecorationLine: 'underline' },
});
