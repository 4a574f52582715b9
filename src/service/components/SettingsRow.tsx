/*
 * Draws a ListRow with a bold title and an icon, given either as a glyph's name or as a finished
 * element.
 */
import type { ReactElement } from 'react';
import type { GlyphName } from '../../core/ui/glyphs';
import { Icon } from '../../core/ui/Icon';
import { ListRow, type ListRowProps } from '../../core/ui/ListRow';
import { useTheme } from '../../core/ui/theme';

export interface SettingsRowProps
  extends Omit<ListRowProps, 'children' | 'picture' | 'boldTitle' | 'minHeight'> {
  title: string;
  icon?: GlyphName | ReactElement;
}

/**
 * `row` is spread first, so the title style and picture set here win. A name is drawn at size 28
 * in the theme's text colour; an element is used as it is.
 */
export function SettingsRow({ title, icon, ...row }: SettingsRowProps) {
  const { text } = useTheme();
  return (
    <ListRow
      {...row}
      boldTitle
      picture={typeof icon === 'string' ? <Icon name={icon} size={28} color={text} /> : icon}
    >
      {title}
    </ListRow>
  );
}
