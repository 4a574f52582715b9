import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { record } from '../shell/record';
import type { GlyphName } from './glyphs';
import { Icon } from './Icon';
import { Label } from './Label';
import { Touchable, type TouchableProps } from './Touchable';
import { useTheme } from './theme';

export interface CheckboxProps extends Omit<TouchableProps, 'onPress' | 'children'> {
  /** Without it the box keeps its own state. */
  checked?: boolean;
  defaultChecked?: boolean;
  onChange?: (checked: boolean) => void;
  size?: number;
  checkedColor?: string;
  uncheckedColor?: string;
  disabledColor?: string;
  checkedIcon?: GlyphName;
  uncheckedIcon?: GlyphName;
  style?: StyleProp<ViewStyle>;
  /** What is ticked; it takes presses too. */
  children?: ReactNode;
}

export function Checkbox({
  checked,
  defaultChecked = false,
  onChange,
  disabled = false,
  size = 20,
  checkedColor,
  uncheckedColor,
  disabledColor = '#efefef',
  checkedIcon = 'checked',
  uncheckedIcon = 'unchecked',
  style,
  children,
  ...rest
}: CheckboxProps) {
  const theme = useTheme();
  const [own, setOwn] = useState(defaultChecked);
  const on = checked ?? own;
  return (
    <Touchable
      hitSlop={12}
      throttle={record().look.checkboxesWait ?? false}
      role="checkbox"
      {...rest}
      aria-checked={on}
      disabled={disabled}
      onPress={() => {
        setOwn(!on);
        onChange?.(!on);
      }}
      style={[styles.row, style]}
    >
      {on ? (
        <Icon name={checkedIcon} size={size} color={[disabled ? disabledColor : checkedColor]} />
      ) : (
        <Icon
          name={uncheckedIcon}
          size={size}
          color={[uncheckedColor ?? theme.subText]}
          style={disabled && { borderRadius: size / 2, backgroundColor: disabledColor }}
        />
      )}
      <Label size={14}>{children}</Label>
    </Touchable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
