import { ActivityIndicator, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from './theme';

export function Spinner({
  size = 30,
  color,
  label,
  style,
}: {
  size?: number;
  color?: string;
  label?: string;
  style?: StyleProp<ViewStyle>;
}) {
  const theme = useTheme();
  // An iPhone knows two sizes only.
  const fitting = size < 30 ? 'small' : 'large';
  return (
    <ActivityIndicator
      size={Platform.OS === 'ios' ? fitting : size}
      color={color ?? theme.primary}
      accessible={Boolean(label)}
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      style={style}
    />
  );
}
