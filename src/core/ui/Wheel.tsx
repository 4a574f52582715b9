import { memo, useLayoutEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { adjustable } from './adjustable';
import { arrowsTurn } from './keyboard';
import { snapItem, snapping } from './snap';
import { Text } from './Text';

export interface Choice<T> {
  value: T;
  label: string;
}

interface WheelProps<T> {
  choices: readonly Choice<T>[];
  /** A value that no choice has leaves the wheel at its start. */
  value: T;
  onChange: (value: T) => void;
  /** What is chosen; a screen reader says it. */
  label: string;
}

const rowHeight = 48;
const around = 2;
export const wheelHeight = rowHeight * (2 * around + 1);

/**
 * Turns until the wanted choice stands in the middle. A tap on a choice turns to it. For a screen reader and a keyboard
 * it is one control, which they turn by a step.
 */
export function Wheel<T>({ choices, value, onChange, label }: WheelProps<T>) {
  const chosen = Math.max(
    choices.findIndex((choice) => choice.value === value),
    0,
  );
  const scroller = useRef<ScrollView>(null);
  const [middle, setMiddle] = useState(chosen);
  /** What stands in the middle counts at once, but not what passes there on the way to another choice. */
  const wheel = useRef({ at: -1, isOnItsWay: false }).current;
  const choose = useRef((_index: number) => {});
  choose.current = (index) => {
    if (choices[index] && index !== chosen) onChange(choices[index].value);
  };
  const turn = (by: number) => choose.current(Math.min(Math.max(chosen + by, 0), choices.length - 1));

  useLayoutEffect(() => {
    // Under a finger it already stands there.
    if (wheel.at === chosen) return;
    const isDrawn = wheel.at >= 0;
    Object.assign(wheel, { at: chosen, isOnItsWay: isDrawn });
    scroller.current?.scrollTo({ y: chosen * rowHeight, animated: isDrawn });
  }, [wheel, chosen]);

  function follow(index: number) {
    setMiddle(index);
    if (index === wheel.at) wheel.isOnItsWay = false;
    if (index === wheel.at || wheel.isOnItsWay || !choices[index]) return;
    wheel.at = index;
    onChange(choices[index].value);
  }

  return (
    <View
      {...adjustable(turn)}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={choices.length - 1}
      aria-valuenow={chosen}
      aria-valuetext={choices[chosen]?.label}
      {...arrowsTurn(turn)}
      style={styles.wheel}
    >
      <ScrollView
        ref={scroller}
        contentOffset={{ x: 0, y: chosen * rowHeight }}
        contentContainerStyle={styles.choices}
        showsVerticalScrollIndicator={false}
        // Otherwise Android gives the finger to a page that scrolls.
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScrollBeginDrag={() => {
          wheel.isOnItsWay = false;
        }}
        onScroll={({ nativeEvent }) => follow(Math.round(nativeEvent.contentOffset.y / rowHeight))}
        {...snapping(rowHeight)}
      >
        {choices.map((choice, index) => (
          <Row
            key={String(choice.value)}
            label={choice.label}
            away={Math.min(Math.abs(index - middle), 3)}
            onPress={() => choose.current(index)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface RowProps {
  label: string;
  /** How many rows lie between this one and the middle. */
  away: number;
  onPress: () => void;
}

const Row = memo(
  function Row({ label, away, onPress }: RowProps) {
    const near = away === 0;
    return (
      <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[styles.row, snapItem]}>
        <Text
          size={near ? 21 : 18}
          dim={!near}
          align="center"
          numberOfLines={1}
          allowFontScaling={false}
          style={{ opacity: 1 - away * 0.22 }}
        >
          {label}
        </Text>
      </Pressable>
    );
  },
  (before, after) => before.label === after.label && before.away === after.away,
);

const styles = StyleSheet.create({
  wheel: { height: wheelHeight },
  choices: { paddingVertical: around * rowHeight },
  row: { height: rowHeight, alignItems: 'center', justifyContent: 'center' },
});
