import type { ReactNode } from 'react';
import { Forbidden } from '../page/Note';
import { drawGlyph, drawWords, Row } from '../page/Row';
import type { NodeProps } from '../page/useNode';
import type { Standing } from '../rights';
import type { Settings } from '../template';
import { textOf } from '../texts';

interface ValueRowProps extends NodeProps {
  settings: Settings;
  standing: Standing;
  /** Of the two glyphs, from 0 to 1. */
  opacities: [leading: number | undefined, trailing: number | undefined];
  hasArrow?: boolean;
  isControl?: boolean;
  onPress?: () => void;
  /** A value, or what stands in its place. */
  children?: ReactNode;
}

/** A row that names something of the device and tells its value. */
export function ValueRow({
  settings,
  standing,
  opacities,
  hasArrow,
  isControl,
  onPress,
  children,
  node: { id },
  place,
}: ValueRowProps) {
  const value =
    typeof children === 'string'
      ? drawWords({ text: children, size: settings.contentSize, color: settings.contentColor })
      : children;
  return (
    <Row
      place={place}
      standing={standing}
      background={settings.backgroundColor}
      radius={settings.borderRadius}
      glyph={
        settings.iconVisible && {
          name: settings.icon,
          size: settings.iconSize,
          color: settings.iconColor,
          opacity: opacities[0],
        }
      }
      title={
        settings.titleVisible && {
          text: textOf(settings.title, id),
          size: settings.titleSize,
          color: settings.titleColor,
        }
      }
      subtitle={
        settings.subTitleVisible && {
          text: textOf(settings.subTitle, id),
          size: settings.subTitleSize,
          color: settings.subTitleColor,
        }
      }
      onPress={onPress}
      noArrow={!hasArrow}
      isControl={isControl}
    >
      {standing === 'forbidden' ? <Forbidden /> : value}
      {settings.subIconVisible &&
        drawGlyph({
          name: settings.subIcon,
          size: settings.subIconSize,
          color: settings.subIconColor,
          opacity: opacities[1],
        })}
    </Row>
  );
}
