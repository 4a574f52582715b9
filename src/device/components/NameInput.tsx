import { StyleSheet } from 'react-native';
import { Input, type InputProps } from '../../core/ui/Input';
import { useTheme } from '../../core/ui/theme';

const refused = /['"\\&={}+?%]/g;

/** Takes the name of a home or a room, and only what such a name may hold. */
export function NameInput({ onChangeText, style, ...rest }: InputProps) {
  const theme = useTheme();
  return (
    <Input
      autoFocus
      maxLength={32}
      {...rest}
      onChangeText={(text) => onChangeText(text.replace(refused, ''))}
      style={[styles.field, { backgroundColor: theme.field }, style]}
    />
  );
}

const styles = StyleSheet.create({ field: { minHeight: 50, borderRadius: 10 } });
