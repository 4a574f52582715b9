import { type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useTexts } from '../language/commonTexts';
import { isRightToLeft } from '../language/texts';
import { record } from '../shell/record';
import { scaled } from './fontSize';
import { Icon } from './Icon';
import { Touchable } from './Touchable';
import { useTheme } from './theme';

export interface InputProps extends Omit<TextInputProps, 'onFocus' | 'onBlur' | 'secureTextEntry'> {
  ref?: Ref<TextInput>;
  value: string;
  onChangeText: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** What a text must match to be taken; an empty one always is. */
  accepts?: RegExp;
  noClear?: boolean;
  /** A password, which an eye beside it shows and hides. */
  secret?: boolean;
  /** A password can be read until the eye hides it. */
  startsShown?: boolean;
  /** A password that nobody has typed here: it can be sent and replaced, but neither read nor changed. */
  sealed?: boolean;
  /** How the host's analytics know what clears the field, and the eye while a password is hidden or can be read. */
  buttonIds?: Record<'clear' | 'show' | 'hide', string>;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

export function Input({
  value,
  onChangeText,
  onFocus,
  onBlur,
  accepts,
  noClear = false,
  secret = false,
  startsShown = false,
  sealed = false,
  buttonIds,
  multiline,
  style,
  inputStyle,
  ...rest
}: InputProps) {
  const theme = useTheme();
  const t = useTexts();
  const follows = record().look.followsPhoneFontSize ?? false;
  const [isHidden, setHidden] = useState(!startsShown);
  const clearable = value !== '' && !multiline && !noClear;
  return (
    <View style={[styles.row, style]}>
      <TextInput
        value={value}
        onChangeText={(text) => {
          if (sealed) onChangeText('');
          else if (!text || !accepts || matches(accepts, text)) onChangeText(text);
        }}
        onFocus={() => onFocus?.()}
        onBlur={() => onBlur?.()}
        multiline={multiline}
        allowFontScaling={follows}
        selectionColor={theme.primary}
        placeholderTextColor={theme.placeholder}
        underlineColorAndroid="transparent"
        {...(secret && secrecy(isHidden || sealed))}
        {...rest}
        style={scaled(
          [
            styles.input,
            // Phones turn the sides of a text with the reading direction, but not those of a field.
            { color: theme.text, textAlign: isRightToLeft() ? 'right' : 'left' },
            multiline && styles.lines,
            inputStyle,
          ],
          follows,
        )}
      />
      {clearable && (
        <Touchable
          onPress={() => onChangeText('')}
          label={t('common_clear')}
          elementId={buttonIds?.clear}
          hitSlop={12}
          style={styles.clear}
        >
          <Icon name="clear" size={20} color={[theme.placeholder, theme.surface]} />
        </Touchable>
      )}
      {secret && !sealed && (
        <Touchable
          onPress={() => setHidden(!isHidden)}
          throttle={false}
          label={t(isHidden ? 'common_show_password' : 'common_hide_password')}
          elementId={buttonIds?.[isHidden ? 'show' : 'hide']}
          style={styles.eye}
        >
          <Icon name={isHidden ? 'eyeClosed' : 'eye'} size={22} color={theme.subText} />
        </Touchable>
      )}
    </View>
  );
}

/** A password that can be read must not end up among the keyboard's words either. */
const secrecy = (isHidden: boolean): TextInputProps => ({
  secureTextEntry: isHidden,
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'off',
  spellCheck: false,
  textContentType: 'oneTimeCode',
  importantForAutofill: 'no',
  keyboardType: isHidden ? 'default' : 'visible-password',
});

/** A pattern that searches for all matches remembers where it stopped; a text is always read from its start. */
function matches(pattern: RegExp, text: string) {
  pattern.lastIndex = 0;
  return pattern.test(text);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingStart: 20 },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    // A browser draws its own ring at any width unless the style is named.
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: 15,
    textAlignVertical: 'center',
  },
  lines: { paddingVertical: 12, textAlignVertical: 'top' },
  clear: { paddingHorizontal: 12, alignSelf: 'stretch', justifyContent: 'center' },
  eye: { width: 44, minHeight: 44, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
