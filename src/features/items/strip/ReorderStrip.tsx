import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { findShift, moveEntry } from './moveEntry';
import { StripEntry } from './StripEntry';
import { useHeldScroll } from './useHeldScroll';

interface ReorderStripProps<T extends { id: number; name: string }> {
  entries: readonly T[];
  /** Of each entry. */
  width: number;
  selectedId: number | undefined;
  onPress: (entry: T) => void;
  onReorder: (entries: T[]) => void;
  renderEntry: (entry: T, isSelected: boolean) => ReactNode;
  before?: ReactNode;
  after?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A sideways row of buttons that a long press lifts and puts elsewhere. */
export function ReorderStrip<T extends { id: number; name: string }>({
  entries,
  width,
  selectedId,
  onPress,
  onReorder,
  renderEntry,
  before,
  after,
  contentStyle,
}: ReorderStripProps<T>) {
  const view = useRef<View>(null);
  const [carried, setCarried] = useState<{ from: number; to: number }>();
  useHeldScroll(view, !!carried);

  const handleCarry = (from: number, distance: number) => {
    const to = Math.min(entries.length - 1, Math.max(0, from + Math.round(distance / width)));
    if (to !== carried?.to) setCarried({ from, to });
  };
  const handleDrop = () => {
    setCarried(undefined);
    if (carried && carried.from !== carried.to) onReorder(moveEntry(entries, carried.from, carried.to));
  };
  return (
    <View ref={view}>
      <ScrollView
        horizontal
        role="tablist"
        scrollEnabled={!carried}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.row, contentStyle]}
      >
        {before}
        {entries.map((entry, index) => (
          <StripEntry
            key={entry.id}
            label={entry.name}
            isSelected={entry.id === selectedId}
            width={width}
            shift={carried && findShift(index, carried.from, carried.to) * width}
            onPress={() => onPress(entry)}
            onLift={() => setCarried({ from: index, to: index })}
            onCarry={(distance) => handleCarry(index, distance)}
            onDrop={handleDrop}
          >
            {renderEntry(entry, entry.id === selectedId)}
          </StripEntry>
        ))}
        {after}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-end' } });
