import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { MotionView } from '@/platform/motion';
import { useLayout } from '../helpers/useLayout';
import { glossy, letterRim, softShadow } from '../theme/gloss';
import { ThemeColors } from '../theme/ThemeColors';
import { PressableOpacity } from '../widgets/PressableOpacity';
import { Text } from '../widgets/Text';

interface TabsProps<Id> {
  tabs: readonly { id: Id; text: string }[];
  selected: Id;
  onSelect: (id: Id) => void;
  isDark?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Two to four views of one page: a candy slides to the chosen name. `KeptView` holds what each shows. */
export function Tabs<Id extends string | number>({
  tabs,
  selected,
  onSelect,
  isDark = false,
  containerStyle,
}: TabsProps<Id>) {
  const [{ width }, handleLayout] = useLayout();
  const index = Math.max(
    0,
    tabs.findIndex(({ id }) => id === selected),
  );
  const [way, setWay] = useState({ from: index, to: index });
  if (way.to !== index) setWay({ from: way.to, to: index });
  const step = width / tabs.length;
  return (
    <View style={[styles.track, isDark && styles.darkTrack, containerStyle]}>
      <View role="tablist" style={styles.row} onLayout={handleLayout}>
        {width > 0 && (
          <MotionView
            frames={[{ x: way.from * step }, { x: way.to * step }]}
            duration={way.from === way.to ? 1 : 220}
            easing="springy"
            style={[styles.candy, { width: step }]}
          />
        )}
        {tabs.map(({ id, text }) => (
          <PressableOpacity
            key={id}
            role="tab"
            aria-selected={id === selected}
            activeOpacity={0.7}
            onPress={() => onSelect(id)}
            style={styles.tab}
          >
            <Text
              numberOfLines={1}
              style={[styles.text, isDark && styles.darkText, id === selected && styles.chosen]}
            >
              {text}
            </Text>
          </PressableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 4,
    borderRadius: 25,
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  darkTrack: { backgroundColor: ThemeColors.oxGameBackground },
  row: { flexDirection: 'row', height: 42 },
  candy: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    borderRadius: 21,
    backgroundColor: ThemeColors.primary,
    ...glossy,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
  text: { fontSize: 15, fontWeight: 'bold', color: ThemeColors.lightblueGray },
  darkText: { color: ThemeColors.line },
  chosen: { color: ThemeColors.white, ...letterRim },
});
