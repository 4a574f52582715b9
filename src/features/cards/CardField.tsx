/*
 * Draws one text field of a card form: label, bordered box with the input, and the problem
 * beneath. The form state owns value, problem and focus, all reached by the field's name, while
 * the component itself remembers only whether it is focused. A problem colours the border, takes
 * the place of `end` with a warning icon and is passed to useAnnounced.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { readingLeftToRight } from '../../core/ui/direction';
import { Icon } from '../../core/ui/Icon';
import { Input, type InputProps } from '../../core/ui/Input';
import { Text } from '../../core/ui/Text';
import { useAnnounced } from '../../core/ui/useAnnounced';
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
  /**
   * Applies to the whole field with its label, not to the input.
   */
  style?: StyleProp<ViewStyle>;
}) {
  const t = useTexts();
  const [focused, setFocused] = useState(false);
  // `problem` and `onBlur` are taken out so that the rest can be spread onto the Input. That
  // spread comes after the caller's props, so the form's values win over them.
  const { problem: reason, focus, onBlur, ...field } = form.field(name);
  // The form gives a text key, which is translated here; without one `problem` stays falsy and
  // nothing is shown.
  const problem = reason && t(reason);
  // Called even without a problem, since a hook has to run on every render.
  const announced = useAnnounced(problem);
  return (
    <View style={[fieldStyles.field, style]}>
      <Pressable aria-hidden accessible={false} tabIndex={-1} onPress={focus}>
        <Text size={14} color={colors.tip}>
          {label}
        </Text>
      </Pressable>
      <View style={[fieldStyles.box, focused && styles.focused, problem && styles.wrong]}>
        <View {...(digits && readingLeftToRight)} style={styles.input}>
          <Input
            aria-label={label}
            accessibilityHint={problem}
            noClear
            autoCorrect={false}
            spellCheck={false}
            {...(digits && { keyboardType: 'number-pad' })}
            {...input}
            {...field}
            onFocus={() => setFocused(true)}
            onBlur={() => {
              // Both are needed: the first removes the border's highlight, the second tells the
              // form that the field was left.
              setFocused(false);
              onBlur();
            }}
            style={styles.text}
          />
        </View>
        {problem ? <Icon name="warning" size={20} color={[colors.error]} /> : end}
      </View>
      {problem && (
        <Text size={12} color={colors.error} {...announced}>
          {problem}
        </Text>
      )}
    </View>
  );
}

/** What every field of the form looks like, whether it is typed in or pressed. */
export const fieldStyles = StyleSheet.create({
  field: { gap: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    borderWidth: 1,
    borderColor: colors.tertiaryBg,
    borderRadius: 10,
    paddingHorizontal: 12,
    backgroundColor: colors.tertiaryBg,
  },
});

/**
 * In the box `wrong` is applied after `focused`, so a focused field with a problem keeps the error
 * colour.
 */
const styles = StyleSheet.create({
  focused: { borderColor: colors.theme },
  wrong: { borderColor: colors.error },
  input: { flex: 1, minWidth: 0 },
  text: { paddingStart: 0 },
});
