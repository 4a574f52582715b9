import { Icon } from '../../core/ui/Icon';
import { useTheme } from '../../core/ui/theme';

/** Marks the home of somebody else, which the user has joined. */
export function SharedHomeMark() {
  const { subText } = useTheme();
  return <Icon name="people" size={20} color={subText} />;
}
