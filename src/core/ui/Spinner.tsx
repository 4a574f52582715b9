import { ActivityIndicator, type ColorValue, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useTexts } from '../language/commonTexts';
import { useTheme } from './theme';

export function Spinner({
  size = 30,
  color,
  label,
  silent = false,
  style,
}: {
  size?: number;
  color?: ColorValue;
  label?: string;
  /** What it stands in says already that something is on its way. */
  silent?: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  const theme = useTheme();
  const t = useTexts();
  // An iPhone knows two sizes only.
  const fitting = size < 30 ? 'small' : 'large';
  return (
    <ActivityIndicator
      size={Platform.OS === 'ios' ? fitting : size}
      color={color ?? theme.primary}
      accessible={!silent}
      aria-hidden={silent}
      accessibilityRole="progressbar"
      accessibilityLabel={label ?? t('common_please_wait')}
      style={style}
    />
  );
}
