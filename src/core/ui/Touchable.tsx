import { type ReactNode, useContext } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { record } from '../shell/record';
import { clickProps } from './clicks';
import { spacePresses } from './keyboard';
import { RowAction } from './rowAction';
import { type Throttle, usePress } from './usePress';

export interface TouchableProps extends Omit<PressableProps, 'onPress' | 'style' | 'children' | 'disabled'> {
  onPress?: () => void;
  throttle?: Throttle;
  pressedOpacity?: number;
  disabled?: boolean;
  /** Names the element for the host's analytics. */
  elementId?: string;
  /** What a screen reader says; needed where no text stands inside. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Everything that can be pressed. Without a handler it is a plain view. */
export function Touchable({
  onPress,
  throttle,
  pressedOpacity = record().look.pressedOpacity ?? 0.7,
  disabled = false,
  elementId,
  label,
  role,
  style,
  children,
  ...rest
}: TouchableProps) {
  const press = usePress(onPress, throttle);
  const action = useContext(RowAction);
  const spoken = action && {
    accessible: true,
    accessibilityActions: [{ name: action.label, label: action.label }],
    onAccessibilityAction: action.run,
  };
  if (!press) {
    return (
      <View {...spoken} {...(rest as object)} role={role} accessibilityLabel={label} style={style}>
        {children}
      </View>
    );
  }
  return (
    <Pressable
      {...spoken}
      {...clickProps(elementId)}
      {...spacePresses}
      role={role ?? 'button'}
      accessibilityLabel={label}
      {...rest}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    >
      {children}
    </Pressable>
  );
}
