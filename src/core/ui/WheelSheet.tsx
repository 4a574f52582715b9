import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Presented } from './present';
import { Sheet } from './Sheet';
import { SheetHead } from './SheetHead';
import { columnsFor, type WheelColumn, Wheels, type WheelsProps } from './Wheels';

export interface WheelSheetProps<T>
  extends Presented,
    Pick<WheelsProps<T>, 'columns' | 'values' | 'separator'> {
  title?: string;
  cancelText: string;
  confirmText: string;
  /** Follows every turn. */
  onChange?: (values: T[]) => void;
  /** Gets what the wheels show; without a turn, the values that they were given. */
  onConfirm: (values: T[]) => void;
  /** The sheet stays open when the user taps beside it. */
  maskStays?: boolean;
  cancelId?: string;
  confirmId?: string;
}

/** Lets the user choose on one or more wheels. What was turned is forgotten unless it is confirmed. */
export function WheelSheet<T extends string | number>({
  columns,
  values,
  separator,
  onChange,
  onConfirm,
  maskStays = false,
  visible,
  onAnimationEnd,
  ...head
}: WheelSheetProps<T>) {
  const [turned, setTurned] = useState(() =>
    values.map((value, at) => value ?? columnsFor(columns, values)[at].choices[0]?.value),
  );
  const [offered] = useState(() =>
    typeof columns === 'function' ? columns : columns.map((column, at) => withChoice(column, turned[at])),
  );
  return (
    <Sheet
      visible={visible}
      onClose={head.onClose}
      onAnimationEnd={onAnimationEnd}
      maskCloses={!maskStays}
      label={head.title}
    >
      <SheetHead
        {...head}
        onConfirm={() => {
          onConfirm(turned);
          head.onClose();
        }}
      />
      <View style={styles.wheels}>
        <Wheels
          columns={offered}
          separator={separator}
          values={turned}
          onChange={(next) => {
            setTurned(next);
            onChange?.(next);
          }}
        />
      </View>
    </Sheet>
  );
}

/** What the user could confirm is always in sight, also a value that the choices no longer hold. */
function withChoice<T>(column: WheelColumn<T>, value: T): WheelColumn<T> {
  if (value === undefined || column.choices.some((choice) => choice.value === value)) return column;
  return { ...column, choices: [{ value, label: String(value) }, ...column.choices] };
}

const styles = StyleSheet.create({ wheels: { paddingBottom: 20 } });
