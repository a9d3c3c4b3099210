import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { i18n, type TextKey } from '@/i18n';
import { PressableOpacity, ROUND_FONT, ThemeColors } from '@/ui';

export enum ItemView {
  ITEMS = 0,
  COLLECTIONS = 1,
}

interface ViewSwitchProps {
  view: ItemView;
  onChange: (view: ItemView) => void;
}

const labels: readonly { view: ItemView; text: TextKey }[] = [
  { view: ItemView.ITEMS, text: 'Fidgets' },
  { view: ItemView.COLLECTIONS, text: 'Collections' },
];

/** The two names in the head of the tab; the one of the shown view grows and darkens. */
export function ViewSwitch({ view, onChange }: ViewSwitchProps) {
  const place = useSharedValue<number>(view);
  useEffect(() => {
    place.set(withTiming(view, { duration: 300 }));
  }, [place, view]);
  return (
    <View style={styles.row} role="tablist">
      {labels.map((label, index) => [
        index > 0 && <View key="bar" style={styles.bar} />,
        <PressableOpacity
          key={label.text}
          role="tab"
          aria-selected={label.view === view}
          activeOpacity={0.6}
          hitSlop={8}
          onPress={() => onChange(label.view)}
          style={styles.button}
        >
          <Label view={label.view} text={i18n.t(label.text)} place={place} />
        </PressableOpacity>,
      ])}
    </View>
  );
}

function Label({ view, text, place }: { view: ItemView; text: string; place: SharedValue<number> }) {
  const look = useAnimatedStyle(() => {
    const away = Math.abs(place.get() - view);
    return {
      fontSize: interpolate(away, [0, 1], [16, 13]),
      color: interpolateColor(away, [0, 1], [ThemeColors.black, ThemeColors.lightGray]),
    };
  });
  return (
    <Animated.Text allowFontScaling={false} style={[styles.label, look]}>
      {text}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: { width: 1.5, height: 13, marginHorizontal: 10, backgroundColor: ThemeColors.lightGray },
  button: { height: 40, justifyContent: 'center' },
  label: { fontFamily: ROUND_FONT, fontWeight: 'bold' },
});
