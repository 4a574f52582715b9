import { type ReactElement, useRef, useState } from 'react';
import { PanResponder, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';

const far = 56;

/** A browser's list cannot be pulled beyond its top, so the mouse that drags it down does so here. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  style,
  children,
}: RefreshControlProps & { children?: ReactElement }) {
  const [pulled, setPulled] = useState(0);
  const area = useRef<View>(null);
  const latest = useRef({ refreshing, onRefresh });
  latest.current = { refreshing, onRefresh };

  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => {
        const list = (area.current as unknown as HTMLElement | null)?.lastElementChild;
        return !latest.current.refreshing && dy > 8 && dy > 2 * Math.abs(dx) && !list?.scrollTop;
      },
      onPanResponderMove: (_, { dy }) => setPulled(Math.max(0, Math.min(dy / 2, far))),
      onPanResponderRelease: (_, { dy }) => {
        setPulled(0);
        if (dy / 2 >= far) latest.current.onRefresh?.();
      },
      onPanResponderTerminate: () => setPulled(0),
    }),
  );

  const room = refreshing ? far : pulled;
  return (
    <View ref={area} style={[style, { paddingTop: room }]} {...panHandlers}>
      {room > 0 && (
        <View style={[styles.sign, { height: room, opacity: room / far }]}>
          <Spinner size={24} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sign: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
