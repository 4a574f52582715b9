import { host } from '../../../../core/bridge/operations';
import type { NodeProps } from '../../page/useNode';
import { launchedDevice } from '../../panel';
import { CellRow } from '../CellRow';

/** Leads to the host's page for the time zone of the device. */
export const TimeCell = (cell: NodeProps) => (
  <CellRow cell={cell} glyph="globe" title="timezong_title" offline="grey" onPress={openTimeZone} />
);

export function openTimeZone() {
  host.setTimeZone({ ...launchedDevice(), permission: 'true' }).catch(() => undefined);
}
