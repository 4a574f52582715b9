import type { ReactNode } from 'react';
import { Forbidden, Note } from '../page/Note';
import { Row } from '../page/Row';
import { type NodeProps, useNode } from '../page/useNode';
import { useGuest, useOnline } from '../panel';
import type { Standing } from '../rights';
import { textOf } from '../texts';

interface CellRowProps {
  cell: NodeProps;
  glyph: string;
  /** The key of its title. */
  title: string;
  /** What stands at the end: a text, or anything else. */
  value?: ReactNode;
  onPress?: () => void;
  /** How the row stands while the device is away; mostly grey, where it asks the device for something. */
  offline?: Standing;
  /** How it stands for those who have the device from its owner. */
  guest?: Standing;
}

/** The row of a cell on a settings page. The template places, colours and names it, and its rules and rights count. */
export function CellRow({
  cell,
  glyph,
  title,
  value,
  onPress,
  offline = 'free',
  guest = 'free',
}: CellRowProps) {
  const { look, standing: given } = useNode(cell, changeable);
  const whileAway = useOnline() ? 'free' : offline;
  const forGuest = useGuest() ? guest : 'free';
  const standing = [given, whileAway, forGuest].find((one) => one !== 'free') ?? 'free';
  return (
    <Row
      place={cell.place}
      standing={standing}
      background={look.backgroundColor ?? transparent}
      radius={look.borderRadius}
      glyph={{ name: glyph, size: 22, color: look.textColor }}
      title={{ text: textOf(title, cell.node.id), size: 17, color: look.textColor }}
      onPress={onPress}
    >
      {standing === 'forbidden' ? <Forbidden /> : typeof value === 'string' ? <Note>{value}</Note> : value}
    </Row>
  );
}

const changeable = ['backgroundColor', 'textColor'] as const;

const transparent = { r: 0, g: 0, b: 0, a: 0 };
