import { Fragment, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { readingLeftToRight } from './direction';
import { Text } from './Text';
import { useTheme } from './theme';
import { type Choice, Wheel, wheelHeight } from './Wheel';

export interface WheelColumn<T> {
  choices: readonly Choice<T>[];
  /** What is chosen; a screen reader says it. */
  label: string;
  /** Stands beside the choice in the middle. */
  unit?: string;
}

/** The columns, or what they are once so much is chosen: the choices of one may follow from those before it. */
type WheelColumns<T> = readonly WheelColumn<T>[] | ((values: readonly T[]) => readonly WheelColumn<T>[]);

export const columnsFor = <T,>(columns: WheelColumns<T>, values: readonly T[]) =>
  typeof columns === 'function' ? columns(values) : columns;

export interface WheelsProps<T> {
  columns: WheelColumns<T>;
  /** One for each column. */
  values: readonly T[];
  /** Gets a new list in which the turned column's value is another one. */
  onChange: (values: T[]) => void;
  /** Stands between the columns of what all languages read from left to right, such as a time; one, or one a gap. */
  separator?: string | readonly string[];
}

export function Wheels<T extends string | number>({ columns, values, onChange, separator }: WheelsProps<T>) {
  const theme = useTheme();
  // Two wheels may turn at the same time.
  const latest = useRef(values);
  latest.current = values;
  const turn = (at: number, value: T) => {
    const turned = latest.current.map((old, index) => (index === at ? value : old));
    const next = typeof columns === 'function' ? offered(columns, turned) : turned;
    latest.current = next;
    onChange(next);
  };
  return (
    <View {...(separator ? readingLeftToRight : undefined)}>
      <View style={[styles.band, { backgroundColor: theme.field }]} />
      <View style={styles.columns}>
        {columnsFor(columns, values).map(({ choices, label, unit }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the wheels never change places
          <Fragment key={index}>
            {index > 0 && separator && (
              <Text size={21} allowFontScaling={false} style={styles.separator}>
                {typeof separator === 'string' ? separator : separator[index - 1]}
              </Text>
            )}
            <View style={styles.column}>
              <Wheel
                choices={choices}
                value={values[index]}
                onChange={(value) => turn(index, value)}
                label={label}
              />
              {unit && (
                <View pointerEvents="none" style={styles.unit}>
                  <Text size={14} color={theme.primary} allowFontScaling={false}>
                    {unit}
                  </Text>
                </View>
              )}
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/** Replaces what is no longer offered, column by column: 31 January becomes 28 February, another country its first city. */
function offered<T extends string | number>(
  columns: (values: readonly T[]) => readonly WheelColumn<T>[],
  turned: readonly T[],
): T[] {
  const right: T[] = [];
  for (const at of columns(turned).keys()) {
    const choices = columns(right)[at].choices.map((choice) => choice.value);
    const value = turned[at];
    const nearest = choices.findLast((choice) => typeof value === 'number' && Number(choice) < value);
    const chosen = choices.includes(value) ? value : (nearest ?? choices[0]);
    if (chosen !== undefined) right.push(chosen);
  }
  return right;
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  column: { flex: 1 },
  band: {
    position: 'absolute',
    top: (wheelHeight - 48) / 2,
    start: 16,
    end: 16,
    height: 48,
    borderRadius: 10,
  },
  unit: { position: 'absolute', start: '50%', marginStart: 22, top: 0, bottom: 0, justifyContent: 'center' },
  separator: { minWidth: 8, marginHorizontal: -4 },
});
