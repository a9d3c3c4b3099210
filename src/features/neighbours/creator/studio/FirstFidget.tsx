import { StyleSheet, View } from 'react-native';
import { IMAGE_CDN_URL } from '@/api/config';
import { i18n } from '@/i18n';
import { Picture, PressableOpacity, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';

const WIDTH = Math.min(SCREEN_WIDTH * 0.76, 340);

/** Invites a player whose studio is empty to hand in a first fidget. */
export const FirstFidget = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.middle}>
    <Picture source={`${IMAGE_CDN_URL}/creator/easel.png`} size={WIDTH} style={styles.picture} />
    <PressableOpacity activeOpacity={0.7} onPress={onPress} style={styles.pill}>
      <Text style={styles.text}>{i18n.t('CreateFidgetsGuide')}</Text>
    </PressableOpacity>
  </View>
);

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 18 },
  picture: { width: WIDTH, aspectRatio: 840 / 680 },
  pill: {
    paddingVertical: 14,
    paddingHorizontal: 22,
    borderWidth: 2,
    borderColor: '#E9C3EA',
    borderRadius: 50,
    backgroundColor: ThemeColors.white,
  },
  text: { fontSize: 15, fontWeight: 'bold', color: ThemeColors.body },
});
