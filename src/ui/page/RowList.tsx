import { useImperativeHandle, useRef } from 'react';
import { FlatList } from 'react-native';
import { useFirstTouch } from '../helpers/useFirstTouch';
import type { RowListProps } from './RowListProps';

/** A long list or grid. Until the player touches it, only the rows in sight are rendered. */
export function RowList<Item>({ ref, firstRows, onScrolled, ...rest }: RowListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const { isTouched, touchProps } = useFirstTouch();
  useImperativeHandle(ref, () => ({
    scrollToStart: ({ animated }) => list.current?.scrollToOffset({ offset: 0, animated }),
    scrollToOffset: (place) => list.current?.scrollToOffset(place),
  }));
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      {...rest}
      {...touchProps}
      ref={list}
      initialNumToRender={firstRows}
      windowSize={isTouched ? 5 : 1}
      onEndReachedThreshold={1.5}
      onScroll={({ nativeEvent }) => {
        touchProps.onScroll();
        onScrolled?.(nativeEvent.contentOffset.y);
      }}
    />
  );
}
