import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { readingLeftToRight } from '../../core/ui/direction';
import { Icon } from '../../core/ui/Icon';
import { Input, type InputProps } from '../../core/ui/Input';
import { Text } from '../../core/ui/Text';
import { colors } from '../../service/colors';
import { useTexts } from '../../service/texts';
import type { FieldName } from './cardForm';
import type { CardFormState } from './useCardForm';

/** A field of a card's form under its name, with what is wrong with it. */
export function CardField({
  form,
  name,
  label,
  end,
  digits = false,
  style,
  ...input
}: Omit<InputProps, 'value' | 'onChangeText' | 'style'> & {
  form: CardFormState;
  name: FieldName;
  label: string;
  /** Stands at the field's end. */
  end?: ReactNode;
  /** Groups of digits keep their order in every language. */
  digits?: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  const t = useTexts();
  const [focused, setFocused] = useState(false);
  const { problem, focus, onBlur, ...field } = form.field(name);
  const border = problem ? colors.error : focused ? colors.theme : colors.tertiaryBg;
  return (
    <View style={[styles.field, style]}>
      <Pressable aria-hidden accessible={false} tabIndex={-1} onPress={focus}>
        <Text size={14} color={colors.tip}>
          {label}
        </Text>
      </Pressable>
      <View style={[styles.box, { borderColor: border }]}>
        <View {...(digits && readingLeftToRight)} style={styles.input}>
          <Input
            aria-label={label}
            accessibilityHint={problem && t(problem)}
            noClear
            autoCorrect={false}
            spellCheck={false}
            {...(digits && { keyboardType: 'number-pad' })}
            {...input}
            {...field}
            onFocus={() => setFocused(true)}
            onBlur={() => {
              setFocused(false);
              onBlur();
            }}
            style={styles.text}
          />
        </View>
        {problem ? <Icon name="warning" size={20} color={[colors.error]} /> : end}
      </View>
      {problem && (
        <Text size={12} color={colors.error} accessibilityLiveRegion="polite">
          {t(problem)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    borderWidth: 1,
    borderRadius: 10,
    paddingHorizontal: 12,
    backgroundColor: colors.tertiaryBg,
  },
  input: { flex: 1, minWidth: 0 },
  text: { paddingStart: 0 },
});
