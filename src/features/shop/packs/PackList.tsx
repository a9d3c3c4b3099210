import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { REFUND_POLICY_URL } from '@/api/config';
import { i18n } from '@/i18n';
import { links } from '@/platform/links';
import { PressableOpacity, Text, ThemeColors } from '@/ui';

/** A page of packs, and below them how to get a refund. */
export const PackList = ({ children }: { children: ReactNode }) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
    {children}
    <View style={styles.foot}>
      <Text style={styles.note}>{i18n.t('CubeDiscalimer')}</Text>
      {/* No `TextLink`: an iPhone's screen reader would touch the place where it was before the list was scrolled. */}
      <PressableOpacity role="link" onPress={() => void links.openLink(REFUND_POLICY_URL)}>
        <Text style={styles.link}>{i18n.t('DetailedInfo')}</Text>
      </PressableOpacity>
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { gap: 10, paddingHorizontal: 14, paddingTop: 12, paddingBottom: 24 },
  foot: { alignItems: 'center', paddingTop: 8, paddingHorizontal: 12 },
  note: { fontSize: 12, lineHeight: 17, textAlign: 'center', color: ThemeColors.lightblueGray },
  link: { padding: 10, fontSize: 13, textDecorationLine: 'underline', color: ThemeColors.body },
});
