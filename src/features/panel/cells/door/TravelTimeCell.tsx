import type { NodeProps } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { CellRow } from '../CellRow';

/** The way to how long a door takes to open or close. */
export function TravelTimeCell(cell: NodeProps) {
  const { push } = useNavigation();
  return (
    <CellRow
      cell={cell}
      glyph="quvo_dsetting_icon_door_triptime"
      title="travelsetting_travel"
      leadsOn
      onPress={() => push('TripTimeSetting', { cell: cell.node.id })}
    />
  );
}
