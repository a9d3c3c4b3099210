import { StyleSheet, View } from 'react-native';
import type { RaceMapSetting } from '@/api/mapSettings';
import { SpriteTextView } from '@/platform/sprite';
import { Picture, ROUND_FONT } from '@/ui';
import { FrameStack } from '@/ui/frames';
import type { Race } from './Race';

interface RaceBarProps {
  race: Race;
  map: RaceMapSetting;
}

/** The time that is left, and below it the traffic light. */
export function RaceBar({ race, map: { timeClock, trafficLight } }: RaceBarProps) {
  const { backgroundImage, greenLightImage, yellowLightImage, redLightImage } = trafficLight;
  return (
    <View style={styles.bar} pointerEvents="none">
      <View style={styles.clock}>
        <Picture source={timeClock.imagePath} size={CLOCK.width} style={[styles.behind, CLOCK]} />
        <SpriteTextView text={race.timeLeft} style={styles.time} />
      </View>
      <View style={LIGHT}>
        <Picture source={backgroundImage} size={LIGHT.width} style={[styles.behind, LIGHT]} />
        <FrameStack
          shownFrame={race.lamp}
          pictures={[greenLightImage, yellowLightImage, redLightImage]}
          size={LIGHT.width}
          style={LIGHT}
        />
      </View>
    </View>
  );
}

const CLOCK = { width: 133.6, height: 62.4 };
const LIGHT = { width: 190, height: 508 / 7 };

const styles = StyleSheet.create({
  bar: { alignItems: 'center' },
  behind: { position: 'absolute', left: 0, top: 0 },
  clock: { ...CLOCK, marginBottom: -4 },
  time: {
    marginTop: 19,
    paddingLeft: 34,
    textAlign: 'center',
    fontFamily: ROUND_FONT,
    fontSize: 20,
    fontWeight: 'bold',
    color: '#5A2A9A',
  },
});
