import type { ReactNode } from 'react';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { useTheme } from '../../../core/ui/theme';
import { colorOf } from '../colors';
import { Note } from '../page/Note';
import { Row } from '../page/Row';
import { type NodeProps, useNode } from '../page/useNode';
import { isGuest, isOnline, useDevice } from '../panel';
import type { Standing } from '../rights';
import { textOf, useTexts } from '../texts';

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
  const t = useTexts();
  const theme = useTheme();
  const { look, standing: given } = useNode(cell, changeable);
  const device = useDevice();
  const own = isOnline(device) ? 'free' : offline;
  const standing = [given, own, isGuest(device) ? guest : 'free'].find((one) => one !== 'free') ?? 'free';
  const ink = colorOf(look.textColor);
  return (
    <Row
      place={cell.place}
      standing={standing}
      background={look.backgroundColor ?? transparent}
      radius={look.borderRadius}
      icon={<Icon name={glyph} size={22} color={ink} />}
      title={
        <Text size={17} color={ink} numberOfLines={1}>
          {textOf(title, cell.node.id)}
        </Text>
      }
      onPress={onPress}
    >
      {standing === 'forbidden' ? <Note>{t('panel:noRights')}</Note> : endOf(value, theme.subText)}
    </Row>
  );
}

const endOf = (value: ReactNode, color: string) =>
  typeof value === 'string' ? (
    <Text size={14} color={color} numberOfLines={1}>
      {value}
    </Text>
  ) : (
    value
  );

const changeable = ['backgroundColor', 'textColor'] as const;

const transparent = { r: 0, g: 0, b: 0, a: 0 };
