import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { invisible } from '../theme';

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

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: 16,
  },
});
