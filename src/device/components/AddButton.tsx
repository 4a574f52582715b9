import { StyleSheet } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Touchable, type TouchableProps } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';

/** The round button for a list that grows, over the corner of its page. */
export function AddButton({ disabled, ...rest }: TouchableProps & { label: string }) {
  const theme = useTheme();
  return (
    <Touchable {...rest} disabled={disabled} style={[styles.button, { backgroundColor: theme.primary }]}>
      <Icon name="plus" size={26} color={theme.onPrimary} style={disabled && styles.disabled} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    position: 'absolute',
    bottom: 49,
    end: 29,
    boxShadow: '0 4px 14px rgba(0,0,0,0.18)',
  },
  disabled: { opacity: 0.4 },
});
