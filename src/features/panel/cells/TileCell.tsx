import { StyleSheet } from 'react-native';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { colorOf } from '../colors';
import { Spot } from '../page/Spot';
import { type NodeProps, type OwnStanding, useNode } from '../page/useNode';
import { textOf } from '../texts';

const changeable = ['backgroundColor', 'textColor'] as const;

interface TileCellProps extends OwnStanding {
  cell: NodeProps;
  glyph: string;
  /** The key of its caption. */
  title: string;
  onPress: () => void;
}

/** A large glyph over its name, which leads to a page. */
export function TileCell({ cell, glyph, title, onPress, ...own }: TileCellProps) {
  const { settings, standing } = useNode(cell, changeable, own);
  return (
    <Spot
      place={cell.place}
      standing={standing}
      onPress={onPress}
      style={[
        styles.tile,
        {
          backgroundColor: colorOf(settings.backgroundColor, 'transparent'),
          borderRadius: settings.borderRadius,
        },
      ]}
    >
      <Icon name={glyph} size={40} color={colorOf(settings.textColor)} />
      <Text size={11} align="center" numberOfLines={2} color={colorOf(settings.textColor)}>
        {textOf(title, cell.node.id)}
      </Text>
    </Spot>
  );
}

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center', gap: 6 } });
