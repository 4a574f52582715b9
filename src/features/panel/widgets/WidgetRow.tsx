import type { ReactNode } from 'react';
import { cloudGlyph } from '../../../core/ui/glyphs';
import { opacityOf } from '../colors';
import { drawGlyph, drawWords, Row, type Words } from '../page/Row';
import type { Touches } from '../page/Spot';
import type { NodeSpot } from '../page/useNode';
import type { Settings } from '../template';
import { textOf } from '../texts';

interface WidgetRowProps extends NodeSpot, Touches {
  /** As rules and presses have left them. */
  settings: Settings;
  /** Where it isn't the template's `title`. */
  title?: Words | false;
  /** How the template tells the opacity of a glyph. */
  glyphOpacity?: typeof opacityOf;
  noArrow?: boolean;
  /** A value in words, or what stands in its place. */
  children?: ReactNode;
}

/** A row with the glyphs and words that a template gives it. */
export function WidgetRow({
  node,
  settings,
  title = settings.titleVisible && {
    text: textOf(settings.title, node.id),
    size: settings.titleSize,
    color: settings.titleColor,
  },
  glyphOpacity = opacityOf,
  children,
  ...row
}: WidgetRowProps) {
  return (
    <Row
      {...row}
      node={node}
      background={settings.backgroundColor}
      radius={settings.borderRadius}
      glyph={
        settings.iconVisible && {
          name: glyphOf(settings.icon),
          size: settings.iconSize,
          color: settings.iconColor,
          opacity: glyphOpacity(settings.iconOpacity),
        }
      }
      title={title}
      subtitle={
        settings.subTitleVisible && {
          text: textOf(settings.subTitle, node.id),
          size: settings.subTitleSize,
          color: settings.subTitleColor,
        }
      }
    >
      {typeof children === 'string'
        ? drawWords({ text: children, size: settings.contentSize, color: settings.contentColor })
        : children}
      {settings.subIconVisible &&
        drawGlyph({
          name: glyphOf(settings.subIcon),
          size: settings.subIconSize,
          color: settings.subIconColor,
          opacity: glyphOpacity(settings.subIconOpacity),
        })}
    </Row>
  );
}

/** Rows that are to have a glyph and name none show the same. */
const glyphOf = (name?: string) => (name === undefined ? 'wifi4' : cloudGlyph(name));
