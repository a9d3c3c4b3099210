import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { navigate } from '@/session';
import { ImageAssets, LongButton, Picture, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';

/** In place of the grid while the player owns nothing. */
export function EmptyShelf() {
  return (
    <View style={styles.box}>
      <Picture source={ImageAssets.loadingRiriro} style={styles.picture} />
      <Text style={styles.text}>{i18n.t('NoFidgetsYet')}</Text>
      <LongButton text={i18n.t('Draw')} onPress={() => navigate('DrawItem')} containerStyle={styles.draw} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 14, paddingTop: 90 },
  picture: { width: 110, height: 110 },
  draw: { width: SCREEN_WIDTH / 2, marginTop: 6 },
  text: { fontSize: 15, color: ThemeColors.lightblueGray, textAlign: 'center' },
});
