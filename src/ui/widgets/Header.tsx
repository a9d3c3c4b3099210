import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

type RenderItem = () => ReactNode;

interface HeaderProps {
  leftSideRenderItem?: RenderItem;
  centerRenderItem?: RenderItem;
  rightSideRenderItem?: RenderItem;
}

/** A title row. An empty side takes the other side's width, so the centre stays in the middle. */
export function Header({ leftSideRenderItem, centerRenderItem, rightSideRenderItem }: HeaderProps) {
  return (
    <View style={styles.row}>
      {leftSideRenderItem ? leftSideRenderItem() : <Counterweight render={rightSideRenderItem} />}
      {centerRenderItem?.()}
      {rightSideRenderItem ? rightSideRenderItem() : <Counterweight render={leftSideRenderItem} />}
    </View>
  );
}

function Counterweight({ render }: { render?: RenderItem }) {
  return (
    render && (
      <View style={invisible} pointerEvents="none" aria-hidden>
        {render()}
      </View>
    )
  );
}

/** Browsers would still let the keyboard reach what is only transparent. */
const invisible = { opacity: 0, visibility: 'hidden' } as ViewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 15,
    paddingBottom: 7,
    paddingHorizontal: 7,
    zIndex: 999,
  },
});
