import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { westernDigits } from '../../core/language/digits';
import type { GlyphName } from '../../core/ui/glyphs';
import { Icon } from '../../core/ui/Icon';
import { Input } from '../../core/ui/Input';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { useTexts } from './texts';

export interface StepperProps {
  /** What is counted; a screen reader says it. */
  label: string;
  value: number;
  min?: number;
  max?: number;
  step?: number;
  /** Follows each press, and what was typed once the field is left. */
  onChange: (value: number) => void;
  disabled?: boolean;
  /** Only the buttons change it. */
  noTyping?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A number between two buttons that lower and raise it. It can be typed, too, and never leaves its limits. */
export function Stepper({
  label,
  value,
  min = 0,
  max = 9999,
  step = 1,
  onChange,
  disabled = false,
  noTyping = false,
  style,
}: StepperProps) {
  const t = useTexts();
  const [typed, setTyped] = useState<string>();
  const choose = (next: number) => {
    const within = Math.min(Math.max(next, min), max);
    if (within !== value) onChange(within);
  };
  const leave = () => {
    const number = Number.parseInt(westernDigits(typed ?? ''), 10);
    setTyped(undefined);
    if (!Number.isNaN(number)) choose(number);
  };
  return (
    <View role="group" aria-label={label} style={[styles.stepper, disabled && styles.disabled, style]}>
      <Step
        icon="minus"
        label={t('number_less')}
        disabled={disabled || value <= min}
        onPress={() => choose(value - step)}
      />
      <Input
        value={typed ?? String(value)}
        onChangeText={setTyped}
        onBlur={leave}
        editable={!disabled && !noTyping}
        noClear
        keyboardType={min < 0 ? 'numbers-and-punctuation' : 'number-pad'}
        accessibilityLabel={label}
        style={styles.field}
        inputStyle={styles.number}
      />
      <Step
        icon="plus"
        label={t('number_more')}
        disabled={disabled || value >= max}
        onPress={() => choose(value + step)}
      />
    </View>
  );
}

interface StepProps {
  icon: GlyphName;
  label: string;
  disabled: boolean;
  onPress: () => void;
}

function Step({ icon, label, disabled, onPress }: StepProps) {
  const theme = useTheme();
  return (
    <Touchable
      label={label}
      disabled={disabled}
      throttle={false}
      onPress={onPress}
      style={[styles.step, { backgroundColor: theme.field }]}
    >
      <Icon name={icon} size={16} color={disabled ? theme.placeholder : theme.text} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  disabled: { opacity: 0.5 },
  step: { width: 36, height: 36, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
  field: { width: 64, minHeight: 36, paddingStart: 0 },
  number: { textAlign: 'center' },
});
