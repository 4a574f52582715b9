import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTexts } from '../../core/language/commonTexts';
import { Input } from '../../core/ui/Input';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';

export interface SearchProps {
  /** Gets what is typed, from the button and from the keyboard's own. */
  onSearch: (text: string) => void;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
}

/** A field for what is looked for, with the button that looks. */
export function Search({ onSearch, placeholder, style }: SearchProps) {
  const theme = useTheme();
  const t = useTexts();
  const [text, setText] = useState('');
  const search = () => onSearch(text);
  return (
    <View accessibilityRole="search" style={[styles.bar, { backgroundColor: theme.field }, style]}>
      <Input
        value={text}
        onChangeText={setText}
        onSubmitEditing={search}
        returnKeyType="search"
        placeholder={placeholder}
        accessibilityLabel={placeholder ?? t('common_search')}
        style={styles.input}
      />
      <View style={[styles.button, { borderColor: theme.surface }]}>
        <Text size={14} color={theme.link} onPress={search}>
          {t('common_search')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'stretch', borderRadius: 16 },
  input: { flex: 1, minWidth: 0 },
  button: { justifyContent: 'center', paddingHorizontal: 16, borderStartWidth: 1 },
});
