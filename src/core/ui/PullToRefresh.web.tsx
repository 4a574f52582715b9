import { type ReactElement, useRef, useState } from 'react';
import { PanResponder, type RefreshControlProps, View } from 'react-native';
import { Spinner } from './Spinner';

/** A browser's list cannot be pulled beyond its top, so a mouse that drags it down loads it again. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  style,
  children,
}: RefreshControlProps & { children?: ReactElement }) {
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 56 && dy > 2 * Math.abs(dx),
      onPanResponderGrant: () => refresh.current?.(),
    }),
  );
  return (
    <View style={style} {...panHandlers}>
      {refreshing && <Spinner size={24} />}
      {children}
    </View>
  );
}
