import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { Bobbing, FontText, Picture, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { raffleArt } from '../raffleArt';
import { pickLostFidgets } from './lostFidgets';

/** Why players send postcards to fidgets. */
export function Story() {
  const [fidgets] = useState(pickLostFidgets);
  return (
    <View style={styles.card}>
      <Picture source={raffleArt('QLetter2')} size={SIZE} contentFit="fill" style={styles.paper} />
      <View style={styles.fidgets}>
        {fidgets.map((fidget, place) => (
          <Bobbing key={fidget} isBobbing height={8} duration={1900 + place * 500}>
            <Picture source={fidget} size={FIDGET} style={styles.fidget} />
          </Bobbing>
        ))}
      </View>
      <FontText style={styles.words}>{i18n.t('RaffleStory')}</FontText>
    </View>
  );
}

const SIZE = Math.min(0.94 * SCREEN_WIDTH, 0.55 * SCREEN_HEIGHT);
const FIDGET = SIZE * 0.23;

const styles = StyleSheet.create({
  card: {
    width: SIZE,
    height: SIZE * 1.2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: SIZE * 0.07,
    paddingRight: SIZE * 0.08,
  },
  paper: { position: 'absolute', left: 0, top: 0, width: SIZE, height: SIZE * 1.2 },
  fidgets: { gap: SIZE * 0.16 },
  fidget: { width: FIDGET, height: FIDGET },
  words: { fontSize: SIZE * 0.048, lineHeight: SIZE * 0.057, color: '#FFFFFF', textAlign: 'right' },
});
