import { ListRow, type ListRowProps } from '../../core/ui/ListRow';
import { deviceLook, hasMainlandShapes } from '../look';

export type ListItemProps = Omit<ListRowProps, 'minHeight' | 'boldTitle'>;

/** A row in the style of a settings page. */
export const ListItem = (row: ListItemProps) => (
  <ListRow {...row} minHeight={hasMainlandShapes() ? 80 : deviceLook().rowHeight} />
);
