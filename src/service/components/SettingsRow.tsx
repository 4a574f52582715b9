import { Icon } from '../../core/ui/Icon';
import { ListRow, type ListRowProps } from '../../core/ui/ListRow';

export interface SettingsRowProps
  extends Omit<ListRowProps, 'children' | 'picture' | 'boldTitle' | 'minHeight'> {
  title: string;
  /** A glyph's name. */
  icon?: string;
}

export const SettingsRow = ({ title, icon, ...row }: SettingsRowProps) => (
  <ListRow {...row} boldTitle picture={icon && <Icon name={icon} size={28} />}>
    {title}
  </ListRow>
);
