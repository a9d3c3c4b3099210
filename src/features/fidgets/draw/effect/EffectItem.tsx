import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { MotionView, Picture, SCREEN_WIDTH, Text } from '@/ui';
import { TurningLight } from '@/ui/rewards';
import { breathe } from '../breathe';
import type { DrawnItem } from '../drawnItems';
import { GACHA_EFFECT_BOX_WIDTH } from './GachaEffectBox';

const SIZE = 0.65 * GACHA_EFFECT_BOX_WIDTH;
const LIGHT = 1.7 * SIZE;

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
      <MotionView frames={rise} duration={800} delay={300} style={styles.light}>
        <TurningLight rarityInfoId={item.rarityInfoId} size={LIGHT} />
      </MotionView>
      <MotionView frames={comeUp} duration={1000}>
        <MotionView
          frames={breathe}
          duration={1100}
          delay={1000}
          times={Infinity}
          alternate
          style={styles.foot}
        >
          <Picture source={item.imagePath} size={SIZE} label={item.name} style={styles.picture} />
        </MotionView>
      </MotionView>
      <Text style={[styles.line, resultTextStyle]}>
        {i18n.t('EarningSpecificItemMessage', { name: item.name })}
      </Text>
    </View>
  );
}

const rise = [{ opacity: 0, scale: 0.4 }, {}];
const comeUp = [{ opacity: 0, y: 30 }, { y: 1 }];

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  light: { position: 'absolute', top: (SIZE - LIGHT) / 2 },
  foot: { transformOrigin: 'bottom' },
  picture: { width: SIZE, height: SIZE },
  line: {
    maxWidth: SCREEN_WIDTH - 40,
    marginTop: 50,
    fontSize: 20,
    fontWeight: 'bold',
    textAlign: 'center',
  },
});
