import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { ImageAssets, Picture, Text, ThemeColors } from '@/ui';

/** In place of the grid while the player owns nothing. */
export function EmptyShelf() {
  return (
    <View style={styles.box}>
      <Picture source={ImageAssets.loadingRiriro} style={styles.picture} />
      <Text style={styles.text}>{i18n.t('NoFidgetsYet')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 14, paddingTop: 90 },
  picture: { width: 110, height: 110 },
  text: { fontSize: 15, color: ThemeColors.lightblueGray, textAlign: 'center' },
});
