import { type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { t } from '../language/commonTexts';
import { redo } from '../screen/redo';
import { adjustable } from './adjustable';
import { Carried, moved, placesOf } from './carried';
import { carrying } from './carrying';
import { Icon } from './Icon';
import { arrowsTurn } from './keyboard';
import { Rows } from './Rows';
import { ScrollerContext } from './scroller';
import { useTheme } from './theme';
import { headerHeight, useWindow } from './window';

interface DragRowsProps<Row> {
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  /** What a screen reader calls a row. */
  nameOf: (row: Row) => string;
  /** A long press anywhere on a row takes it up; keyboard and screen reader move it by its handle. */
  renderRow: (row: Row, handle: ReactNode, index: number) => ReactNode;
  onOrder: (rows: Row[]) => void;
  /** The order is fixed; rows get no handle. */
  disabled?: boolean;
}

/** So near an edge of the page a row takes it along, so fast. */
const edge = 72;
const speed = 8;

/** Rows that are taken up and carried to another place. */
export function DragRows<Row>({
  rows,
  keyOf,
  nameOf,
  renderRow,
  onOrder,
  disabled = false,
}: DragRowsProps<Row>) {
  const theme = useTheme();
  const { top, bottom, height } = useWindow();
  const scroller = useContext(ScrollerContext);
  const heights = useRef(new Map<string, number>());
  const hand = useRef<Carried>(undefined);
  const travel = useRef<ReturnType<typeof setInterval>>(undefined);
  const [carried, setCarried] = useState<Carried>();
  /** While one is carried, the rows stay as they were when it was taken up. */
  const taken = useRef(rows);
  const shown = carried ? taken.current : rows;
  const latest = useRef(rows);
  latest.current = rows;

  const stay = () => {
    clearInterval(travel.current);
    travel.current = undefined;
  };

  const take = (y: number) => {
    // A browser doesn't tell where a row lies that has only moved.
    const all = placesOf(rows.map((row) => heights.current.get(keyOf(row)) ?? 0));
    const from = all.findIndex((place) => y >= place.y && y < place.y + place.height);
    if (from < 0) return;
    taken.current = rows;
    hand.current = new Carried(all, from);
    setCarried(hand.current);
    scroller?.hold(true);
  };

  const carry = (way: number, windowY: number) => {
    const row = hand.current;
    if (!row) return;
    row.finger = way;
    row.follow();
    const isHigh = windowY < top + headerHeight + edge;
    const isLow = windowY > height - bottom - edge;
    stay();
    if (!isHigh && !isLow) return;
    travel.current = setInterval(() => {
      row.scrolled += scroller?.scrollBy(isLow ? speed : -speed) ?? 0;
      row.follow();
    }, 16);
  };

  const letGo = () => {
    stay();
    const row = hand.current;
    row?.settle(() => {
      hand.current = undefined;
      setCarried(undefined);
      scroller?.hold(false);
      if (row.to === row.from) return;
      const found = taken.current;
      onOrder(redo({ found, left: moved(found, row.from, row.to) }, latest.current, keyOf));
    });
  };

  // Another gesture would let go of the row, so there is one for good.
  const acts = useRef({ take, carry, letGo });
  acts.current = { take, carry, letGo };
  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .withTestId('rows')
        .runOnJS(true)
        .enabled(!disabled)
        .activateAfterLongPress(350)
        .onStart(({ y, translationY }) => acts.current.take(y - translationY))
        .onUpdate(({ translationY, absoluteY }) => acts.current.carry(translationY, absoluteY))
        .onFinalize(() => acts.current.letGo()),
    [disabled],
  );
  const [touches] = useState(() => carrying(() => hand.current !== undefined));

  useEffect(
    () => () => {
      clearInterval(travel.current);
      scroller?.hold(false);
    },
    [scroller],
  );

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View {...touches}>
        <Rows>
          {shown.map((row, index) => (
            <Animated.View
              key={keyOf(row)}
              onLayout={({ nativeEvent }) => heights.current.set(keyOf(row), nativeEvent.layout.height)}
              style={[
                carried && { transform: [{ translateY: carried.shifts[index] }] },
                index === carried?.from && [
                  styles.carried,
                  { borderColor: theme.outline, backgroundColor: theme.surface },
                ],
              ]}
            >
              {renderRow(
                row,
                !disabled && (
                  <Handle
                    name={nameOf(row)}
                    index={index}
                    count={shown.length}
                    onMove={(to) => onOrder(moved(rows, index, to))}
                  />
                ),
                index,
              )}
            </Animated.View>
          ))}
        </Rows>
      </View>
    </GestureDetector>
  );
}

interface HandleProps {
  name: string;
  index: number;
  count: number;
  onMove: (to: number) => void;
}

function Handle({ name, index, count, onMove }: HandleProps) {
  const theme = useTheme();
  const step = (by: number) => {
    const to = Math.max(0, Math.min(index + by, count - 1));
    if (to !== index) onMove(to);
  };
  return (
    <View
      {...adjustable(step)}
      aria-label={name}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={index + 1}
      aria-valuetext={t('common_place', { place: index + 1, count })}
      {...arrowsTurn(step)}
      style={styles.handle}
    >
      <Icon name="sort" size={20} color={theme.placeholder} />
    </View>
  );
}

const styles = StyleSheet.create({
  carried: { zIndex: 1, borderWidth: StyleSheet.hairlineWidth, boxShadow: '0 6px 18px rgba(0,0,0,0.16)' },
  handle: { width: 48, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
