import type { NodeProps } from '../../page/useNode';
import { useGuest } from '../../panel';
import { CellRow } from '../CellRow';

/** The way to the people who have access to the device; for one of them, to what that is. */
export function ShareCell(cell: NodeProps) {
  const isGuest = useGuest();
  return (
    <CellRow
      cell={cell}
      glyph="share"
      title={isGuest ? 'share_shareDetail' : 'share_deviceShare'}
      offline="grey"
      to={isGuest ? 'ShareDetail' : 'ShareDevice'}
    />
  );
}
