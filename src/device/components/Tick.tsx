import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { useTheme } from '../../core/ui/theme';

interface TickProps {
  chosen: boolean;
  /** Chosen for good. */
  fixed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows whether a row is chosen; the row itself takes the presses. */
export function Tick({ chosen, fixed = false, style }: TickProps) {
  const theme = useTheme();
  return chosen ? (
    <Icon name="checked" size={21} color={[fixed ? theme.outline : theme.primary]} style={style} />
  ) : (
    <Icon name="unchecked" size={21} color={theme.subText} style={style} />
  );
}
