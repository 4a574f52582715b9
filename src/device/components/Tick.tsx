import { Icon } from '../../core/ui/Icon';
import { useTheme } from '../../core/ui/theme';

interface TickProps {
  chosen: boolean;
  /** Chosen for good. */
  fixed?: boolean;
}

/** Shows whether a row is chosen; the row itself takes the presses. */
export function Tick({ chosen, fixed = false }: TickProps) {
  const theme = useTheme();
  return chosen ? (
    <Icon name="checked" size={21} color={[fixed ? theme.outline : theme.primary]} />
  ) : (
    <Icon name="unchecked" size={21} color={theme.subText} />
  );
}
