import type { ReactNode } from 'react';
import { Forbidden } from '../page/Note';
import { drawGlyph, drawWords, Row } from '../page/Row';
import type { NodeProps } from '../page/useNode';
import type { Standing } from '../rights';
import type { Settings } from '../template';
import { textOf } from '../texts';

interface ValueRowProps extends NodeProps {
  look: Settings;
  standing: Standing;
  /** Of the two glyphs, from 0 to 1. */
  opacities: [leading: number | undefined, trailing: number | undefined];
  hasArrow?: boolean;
  onPress?: () => void;
  /** A value, or what stands in its place. */
  children?: ReactNode;
}

/** A row that names something of the device and tells its value. */
export function ValueRow({
  look,
  standing,
  opacities,
  hasArrow,
  onPress,
  children,
  node: { id },
  place,
}: ValueRowProps) {
  const value =
    typeof children === 'string'
      ? drawWords({ text: children, size: look.contentSize, color: look.contentColor })
      : children;
  return (
    <Row
      place={place}
      standing={standing}
      background={look.backgroundColor}
      radius={look.borderRadius}
      glyph={
        look.iconVisible && {
          name: look.icon,
          size: look.iconSize,
          color: look.iconColor,
          opacity: opacities[0],
        }
      }
      title={
        look.titleVisible && {
          text: textOf(look.title, id),
          size: look.titleSize,
          color: look.titleColor,
        }
      }
      subtitle={
        look.subTitleVisible && {
          text: textOf(look.subTitle, id),
          size: look.subTitleSize,
          color: look.subTitleColor,
        }
      }
      onPress={onPress}
      noArrow={!hasArrow}
    >
      {standing === 'forbidden' ? <Forbidden /> : value}
      {look.subIconVisible &&
        drawGlyph({
          name: look.subIcon,
          size: look.subIconSize,
          color: look.subIconColor,
          opacity: opacities[1],
        })}
    </Row>
  );
}
