import { StyleSheet } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Touchable, type TouchableProps } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';

interface AddButtonProps extends TouchableProps {
  label: string;
  /** Over the corner of its page; otherwise it stands in the middle of its own line, such as under a list. */
  floating?: boolean;
}

/** The round button for a list that grows. */
export function AddButton({ floating = true, style, disabled, ...rest }: AddButtonProps) {
  const theme = useTheme();
  return (
    <Touchable
      {...rest}
      disabled={disabled}
      style={[
        styles.button,
        { backgroundColor: theme.primary },
        floating ? styles.floating : styles.middle,
        style,
      ]}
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
    alignItems: 'center',
    justifyContent: 'center',
  },
  floating: { position: 'absolute', bottom: 49, end: 29, boxShadow: '0 4px 14px rgba(0,0,0,0.18)' },
  middle: { alignSelf: 'center' },
  disabled: { opacity: 0.4 },
});
