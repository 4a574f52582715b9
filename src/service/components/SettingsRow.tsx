import { Icon } from '../../core/ui/Icon';
import { ListRow, type ListRowProps } from '../../core/ui/ListRow';
import { useTheme } from '../../core/ui/theme';

export interface SettingsRowProps
  extends Omit<ListRowProps, 'children' | 'picture' | 'boldTitle' | 'minHeight'> {
  title: string;
  /** A glyph's name. */
  icon?: string;
}

export function SettingsRow({ title, icon, ...row }: SettingsRowProps) {
  const { text } = useTheme();
  return (
    <ListRow {...row} boldTitle picture={icon && <Icon name={icon} size={28} color={text} />}>
      {title}
    </ListRow>
  );
}
