import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/i18n';
import { PressableOpacity, ThemeColors } from '@/ui';
import { SwitchLabel } from './SwitchLabel';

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

/** The two names in the head of the tab. */
export function ViewSwitch({ view, onChange }: ViewSwitchProps) {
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
          <SwitchLabel text={i18n.t(label.text)} isShown={label.view === view} />
        </PressableOpacity>,
      ])}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: { width: 1.5, height: 13, marginHorizontal: 10, backgroundColor: ThemeColors.lightGray },
  button: { height: 40, justifyContent: 'center' },
});
