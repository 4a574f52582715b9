import type { NodeProps } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { CellRow } from '../CellRow';

/** Leads to the time zone of the device and the form of its dates. */
export function TimeZoneCell(cell: NodeProps) {
  const { push } = useNavigation();
  return (
    <CellRow
      cell={cell}
      glyph="quvo_dsetting_icon_erji_timezone"
      title="time_zone"
      onPress={() => push('TimeZonePage')}
    />
  );
}
