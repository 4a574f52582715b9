/*
 * Shows the unit of areas from the shared values and leads to the page that changes it. On
 * mounting, it reads the unit kept on the phone into those values, so the row follows a later
 * choice without reading again.
 */
import { useEffect } from 'react';
import type { NodeProps } from '../../page/useNode';
import { own } from '../../template';
import { textOf } from '../../texts';
import { useKnown } from '../../values';
import { CellRow } from '../CellRow';
import { readUnit, unitKey, units } from './unit';

/** The unit of areas, and the way to another. */
export function UnitCell(cell: NodeProps) {
  const { value } = useKnown(unitKey);

  useEffect(() => {
    readUnit().catch(() => undefined);
  }, []);

  return (
    <CellRow
      cell={cell}
      glyph="ruler"
      title="measure_unit"
      value={textOf(own(units, String(value)), cell.node.id)}
      offline="grey"
      to="MeasureUnitPage"
    />
  );
}
