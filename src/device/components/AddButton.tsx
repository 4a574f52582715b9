import { StyleSheet } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Touchable, type TouchableProps } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';

/** The round button under a list that grows. */
export function AddButton({ style, disabled, ...rest }: TouchableProps & { label: string }) {
  const theme = useTheme();
  return (
    <Touchable
      {...rest}
      disabled={disabled}
      style={[styles.button, { backgroundColor: theme.primary }, style]}
    >
      <Icon name="plus" size={26} color={theme.onPrimary} style={disabled && styles.disabled} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.4 },
});
