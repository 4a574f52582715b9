import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PullToRefresh } from './PullToRefresh';
import { closeSwipedRow } from './SwipeRow';
import { ScrollerContext, useScroller } from './scroller';
import { useTheme } from './theme';
import { useRowPlaces } from './useRowPlaces';

export interface ListProps<Row> extends Omit<FlatListProps<Row>, 'renderItem' | 'data' | 'refreshControl'> {
  ref?: Ref<FlatList<Row>>;
  data: readonly Row[];
  renderItem: (row: Row, index: number) => ReactElement | null;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Stands in place of the rows while there are none. */
  instead?: ReactElement;
  /** Stands below them. */
  below?: ReactElement;
  /**
   * Stands above them, as a row of its own: React Native draws all rows where a header is higher than what it draws
   * ahead, or where a row moves into it.
   */
  top?: ReactElement;
  /** Between them. Where the content's style has it, React Native draws dozens of rows too many. */
  gap?: number;
  style?: StyleProp<ViewStyle>;
}

/** Rows that scroll; only those near the window are there. */
export function List<Row>({
  ref,
  data,
  renderItem,
  refreshing = false,
  onRefresh,
  instead,
  below,
  top,
  gap,
  onScroll,
  style,
  contentContainerStyle,
  keyExtractor = (_, index) => String(index),
  ...rest
}: ListProps<Row>) {
  const theme = useTheme();
  // Rows make room for the sign only when they were pulled; otherwise a page would jump whenever it loads.
  const [pulled, setPulled] = useState(false);
  useEffect(() => {
    if (!refreshing) setPulled(false);
  }, [refreshing]);
  const list = useRef<FlatList<Row>>(null);
  useImperativeHandle(ref, () => list.current!);
  const { scroller, props } = useScroller(
    (offset) => list.current?.scrollToOffset({ offset, animated: false }),
    onScroll,
  );
  const above = top ? 1 : 0;
  const apart = gap !== undefined && { marginTop: gap };
  const keyOf = (row: Row, index: number) => (index < above ? 'top' : keyExtractor(row, index - above));
  const all = top ? [top as Row, ...data] : data;
  const { note, getItemLayout } = useRowPlaces(top ? all.map(keyOf) : []);

  function draw(row: Row, index: number) {
    const isBelowAnother = index > 0 || rest.ListHeaderComponent;
    const drawn = renderItem(row, index);
    return apart && isBelowAnother ? <View style={apart}>{drawn}</View> : drawn;
  }

  return (
    <ScrollerContext.Provider value={scroller}>
      <FlatList
        ref={list}
        {...props}
        data={all}
        renderItem={({ item, index }) => {
          const drawn = index < above ? top! : draw(item, index - above);
          return top ? <View onLayout={note(keyOf(item, index))}>{drawn}</View> : drawn;
        }}
        keyExtractor={keyOf}
        getItemLayout={top && getItemLayout}
        refreshControl={
          onRefresh && (
            <PullToRefresh
              refreshing={refreshing && pulled}
              onRefresh={() => {
                setPulled(true);
                onRefresh();
              }}
              tintColor={theme.subText}
              colors={[theme.primary]}
            />
          )
        }
        ListEmptyComponent={instead}
        ListFooterComponent={data.length > 0 ? below : top && instead}
        ListFooterComponentStyle={data.length === 0 ? styles.fill : apart}
        onEndReachedThreshold={0.1}
        onScrollBeginDrag={closeSwipedRow}
        initialNumToRender={12}
        maxToRenderPerBatch={40}
        updateCellsBatchingPeriod={16}
        windowSize={5}
        {...rest}
        style={[styles.list, style]}
        contentContainerStyle={[data.length === 0 && [styles.fill, { gap }], contentContainerStyle]}
      />
    </ScrollerContext.Provider>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, fill: { flexGrow: 1 } });
