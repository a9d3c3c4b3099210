import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { MotionView, Picture, SCREEN_WIDTH, Text } from '@/ui';
import type { DrawnItem } from '../drawnItems';
import { GACHA_EFFECT_BOX_WIDTH } from './GachaEffectBox';

const SIZE = 0.65 * GACHA_EFFECT_BOX_WIDTH;

/** The fidget that was in the box. */
export function EffectItem({
  item,
  resultTextStyle,
}: {
  item: DrawnItem;
  resultTextStyle: { color: string };
}) {
  return (
    <View style={styles.column}>
      <MotionView frames={comeUp} duration={1000}>
        <Picture source={item.imagePath} size={SIZE} label={item.name} style={styles.picture} />
      </MotionView>
      <Text style={[styles.line, resultTextStyle]}>
        {i18n.t('EarningSpecificItemMessage', { name: item.name })}
      </Text>
    </View>
  );
}

const comeUp = [{ opacity: 0, y: 30 }, { y: 1 }];

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  picture: { width: SIZE, height: SIZE },
  line: {
    maxWidth: SCREEN_WIDTH - 40,
    marginTop: 50,
    fontSize: 20,
    fontWeight: 'bold',
    textAlign: 'center',
  },
});
