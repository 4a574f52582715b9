/*
 * Gives cells that only lead to a page their common look: a glyph with a caption of at most two
 * lines, in the colours of the cell's settings. The settings and the spot's props come from
 * useNode, and a press pushes the given page with the id of the node.
 */
import { StyleSheet } from 'react-native';
import { FitText } from '../../../core/ui/FitText';
import type { GlyphName } from '../../../core/ui/glyphs';
import { Icon } from '../../../core/ui/Icon';
import { colorOf, groundOf } from '../colors';
import { Spot } from '../page/Spot';
import { type NodeProps, type OwnStanding, useNode } from '../page/useNode';
import { type PageOfCell, useNavigation } from '../routes';
import { textOf } from '../texts';

interface TileCellProps extends OwnStanding {
  cell: NodeProps;
  glyph: GlyphName;
  /** The key of its caption. */
  title: string;
  /**
   * The page gets nothing but the node's id, so it has to find everything else about the cell from
   * that.
   */
  to: PageOfCell;
}

/** A large glyph over its name, which leads to a page. */
export function TileCell({ cell, glyph, title, to, ...own }: TileCellProps) {
  // Whatever is not named in the parameters goes to useNode as the cell's own standing, so a new
  // prop of the tile has to be taken out there. The press is handed to Spot in every standing; the
  // tile itself does not check it.
  const { settings, spot } = useNode(cell, own);
  const { push } = useNavigation();
  return (
    <Spot
      {...spot}
      onPress={() => push(to, { cell: cell.node.id })}
      style={[styles.tile, groundOf(settings, 'transparent')]}
    >
      <Icon name={glyph} size={40} color={colorOf(settings.textColor)} />
      <FitText lines={2} size={11} smallest={7} align="center" color={colorOf(settings.textColor)}>
        {textOf(title, cell.node.id)}
      </FitText>
    </Spot>
  );
}

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center', gap: 6 } });
