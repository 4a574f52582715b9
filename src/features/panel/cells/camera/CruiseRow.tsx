/*
 * Draws one row of a camera's cruise settings from plain values, with a title on one side and a
 * single state on the other. The state is the first that applies of forbidden, unread, waiting,
 * and then a tick or a value. A glyph marks the row as one of the two ways to look around, which
 * gives it a tick and takes away its arrow.
 */
import { Tick } from '../../../../device/components/Tick';
import { transparent } from '../../colors';
import { Forbidden, Note, Unread, Waiting } from '../../page/Note';
import { Row } from '../../page/Row';
import type { Standing } from '../../rights';
import type { TemplateColor } from '../../template';

interface CruiseRowProps {
  /** The key of its title. */
  title: string;
  say: (key: string) => string;
  color?: TemplateColor;
  standing: Standing;
  /** Of the last row in its group. */
  radius?: number;
  /** For one of the two ways to look around. */
  glyph?: string;
  isChosen?: boolean;
  value?: string;
  isWaiting: boolean;
  /** Where the camera could not be read. */
  onRetry?: () => void;
  onChoose?: () => void;
}

export function CruiseRow({
  title,
  say,
  color,
  standing,
  radius,
  glyph,
  isChosen,
  value,
  isWaiting,
  onRetry,
  onChoose,
}: CruiseRowProps) {
  // The order counts: a forbidden row says so even if the camera could not be read, and an unread
  // one offers another try even if isWaiting is set.
  function state() {
    if (standing === 'forbidden') return <Forbidden />;
    // The mere presence of onRetry means that reading failed, so it must be undefined once the
    // camera has answered. Otherwise the row stays unread and cannot be pressed.
    if (onRetry) return <Unread onPress={onRetry} />;
    if (isWaiting) return <Waiting />;
    return glyph ? <Tick chosen={Boolean(isChosen)} /> : value && <Note>{value}</Note>;
  }

  return (
    <Row
      place={place}
      standing={standing}
      background={transparent}
      radius={radius}
      glyph={glyph !== undefined && { name: glyph, size: 22, color }}
      title={{ text: say(title), size: 17, color }}
      isChosen={isChosen}
      onPress={isWaiting || onRetry ? undefined : onChoose}
      noArrow={glyph ? true : undefined}
    >
      {state()}
    </Row>
  );
}

const place = { flex: 1 };
