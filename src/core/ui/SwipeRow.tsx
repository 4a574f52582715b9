import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { isRightToLeft } from '../language/texts';
import { FitText } from './FitText';
import { isKeyboardFocus, reachedByKeyboard } from './keyboard';
import { glide } from './motion';
import { RowAction } from './rowAction';
import { Touchable } from './Touchable';
import { useTheme } from './theme';

interface SwipeRowProps {
  /** The word on the button that a swipe uncovers. */
  action: string;
  /**
   * Uncovered in place of the button, where there is more to do; a screen reader is offered `action` alone. What is pressed
   * there calls `closeSwipedRow`.
   */
  behind?: ReactNode;
  /** Moves aside towards its end, from what lies at its start. */
  atStart?: boolean;
  onAction: () => void;
  /** The button has come in sight. */
  onOpen?: () => void;
  /** Names the button for the host's analytics. */
  elementId?: string;
  width?: number;
  disabled?: boolean;
  children: ReactNode;
}

let closeOther: (() => void) | undefined;

/** Covers the button of the row that stands open, if there is one. */
export const closeSwipedRow = () => closeOther?.();

/** A row that a swipe moves aside, mostly towards its start. One row is open at a time. */
export function SwipeRow({
  action,
  behind,
  atStart = false,
  onAction,
  onOpen,
  elementId,
  width = 84,
  disabled = false,
  children,
}: SwipeRowProps) {
  const theme = useTheme();
  const [moved] = useState(() => new Animated.Value(0));
  const [touched, setTouched] = useState(false);
  const [swiping, setSwiping] = useState(false);
  const [open, setOpen] = useState(false);
  const side = isRightToLeft() === atStart ? -1 : 1;
  const latest = useRef({ disabled, width, open, onOpen, side });
  latest.current = { disabled, width, open, onOpen, side };

  const [{ close, settle, handlers }] = useState(() => {
    const way = () => latest.current.side;
    const from = () => (latest.current.open ? latest.current.width : 0);
    const settle = (opens: boolean) => {
      setSwiping(false);
      setOpen(opens);
      if (opens && !latest.current.open) latest.current.onOpen?.();
      if (opens) closeOther = shut;
      else if (closeOther === shut) closeOther = undefined;
      glide(moved, opens ? latest.current.width : 0).start();
    };
    const shut = () => settle(false);
    const responder = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        !latest.current.disabled && Math.abs(dx) > 8 && Math.abs(dx) > 1.5 * Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        setTouched(true);
        setSwiping(true);
        if (closeOther !== shut) closeOther?.();
      },
      onPanResponderMove: (_, { dx }) => {
        moved.setValue(Math.min(Math.max(from() + dx * way(), 0), latest.current.width * 1.2));
      },
      onPanResponderRelease: (_, { dx, vx }) => {
        const flick = Math.abs(vx) > 0.3 && vx * way();
        settle(flick ? flick > 0 : from() + dx * way() > latest.current.width / 2);
      },
      onPanResponderTerminate: () => settle(latest.current.open),
    });
    return { close: shut, settle, handlers: responder.panHandlers };
  });

  useEffect(
    () => () => {
      if (closeOther === close) closeOther = undefined;
    },
    [close],
  );

  const run = () => {
    close();
    onAction();
  };
  // Otherwise it would shine through at a row's round corners.
  const shown = moved.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View style={styles.row} {...handlers}>
      <Animated.View
        // A browser would take the end of a swipe for a press on the row.
        pointerEvents={swiping ? 'none' : undefined}
        style={[styles.front, { transform: [{ translateX: Animated.multiply(moved, side) }] }]}
      >
        <RowAction.Provider value={disabled ? undefined : { label: action, run }}>
          {children}
        </RowAction.Provider>
        {open && <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />}
      </Animated.View>
      {!disabled && (touched || reachedByKeyboard) && (
        <Animated.View
          style={[styles.behind, atStart ? styles.start : styles.end, { width, opacity: shown }]}
          aria-hidden={!open && !reachedByKeyboard}
          onFocus={(event) => isKeyboardFocus(event) && settle(true)}
          onBlur={close}
        >
          {behind ?? (
            <Touchable
              onPress={run}
              elementId={elementId}
              style={[styles.action, { backgroundColor: theme.danger }]}
            >
              <FitText lines={2} size={15} color="#ffffff" align="center">
                {action}
              </FitText>
            </Touchable>
          )}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden', userSelect: 'none' },
  front: { zIndex: 1 },
  behind: { position: 'absolute', top: 0, bottom: 0 },
  start: { start: 0 },
  end: { end: 0 },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 6 },
});
