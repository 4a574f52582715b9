import { Fragment } from 'react';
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

export interface WheelsProps<T> {
  columns: readonly WheelColumn<T>[];
  /** One for each column. */
  values: readonly T[];
  /** Gets a new list in which the turned column's value is another one. */
  onChange: (values: T[]) => void;
  /** Stands between the columns of what is read from left to right everywhere, such as a time of day. */
  separator?: string;
}

export function Wheels<T extends string | number>({ columns, values, onChange, separator }: WheelsProps<T>) {
  const theme = useTheme();
  return (
    <View {...(separator ? readingLeftToRight : undefined)}>
      <View style={[styles.band, { backgroundColor: theme.field }]} />
      <View style={styles.columns}>
        {columns.map(({ choices, label, unit }, index) => (
          <Fragment key={label}>
            {index > 0 && separator && (
              <Text size={21} allowFontScaling={false} style={styles.separator}>
                {separator}
              </Text>
            )}
            <View style={styles.column}>
              <Wheel
                choices={choices}
                value={values[index]}
                onChange={(value) => onChange(values.map((old, at) => (at === index ? value : old)))}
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
  separator: { width: 8, marginHorizontal: -4 },
});
