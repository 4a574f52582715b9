import { type ReactNode, useContext } from 'react';
import type { GlyphName } from '../../../core/ui/glyphs';
import { transparent } from '../colors';
import { Value } from '../page/Note';
import { Row } from '../page/Row';
import { Circumstances, type NodeProps, type OwnStanding, useNode } from '../page/useNode';
import { type PageOfCell, useNavigation } from '../routes';
import { textOf } from '../texts';

interface CellRowProps extends OwnStanding {
  cell: NodeProps;
  glyph: GlyphName;
  /** The key of its title. */
  title: string;
  /** What stands at the end: a text, or anything else. */
  value?: ReactNode;
  /** The page that it leads to, or else what a press does. */
  to?: PageOfCell;
  onPress?: () => void;
  /** Leads on while the device is away, though it looks as if it were of no use then. */
  leadsOn?: boolean;
  /** The key of what stands there for those who may not use it, where the product has words of its own. */
  noRights?: string;
}

/** The row of a cell on a settings page. The template places, colours and names it, and its rules and rights count. */
export function CellRow({ cell, glyph, title, value, to, onPress, leadsOn, noRights, ...own }: CellRowProps) {
  const { settings, spot } = useNode(cell, own);
  const { push } = useNavigation();
  const isPale = !useContext(Circumstances).isOnline && leadsOn;
  return (
    <Row
      {...spot}
      background={settings.backgroundColor ?? transparent}
      radius={settings.borderRadius}
      glyph={{ name: glyph, size: 22, color: settings.textColor }}
      title={{ text: textOf(title, cell.node.id), size: 17, color: settings.textColor }}
      onPress={to ? () => push(to, { cell: cell.node.id }) : onPress}
      isPale={isPale}
    >
      <Value standing={spot.standing} noRights={textOf(noRights, cell.node.id)}>
        {value}
      </Value>
    </Row>
  );
}
