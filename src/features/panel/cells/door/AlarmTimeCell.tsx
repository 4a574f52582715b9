import type { NodeProps } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { CellRow } from '../CellRow';

/** The way to when a door that stays open raises the alarm. */
export function AlarmTimeCell(cell: NodeProps) {
  const { push } = useNavigation();
  return (
    <CellRow
      cell={cell}
      glyph="quvo_dsetting_icon_door_alarmsetting"
      title="alarm_alarm"
      leadsOn
      onPress={() => push('AlarmSetting', { cell: cell.node.id })}
    />
  );
}
