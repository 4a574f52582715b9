import type { ReactNode } from 'react';
import { Note } from '../page/Note';
import { Glyph, Row, Words } from '../page/Row';
import type { NodeProps } from '../page/useNode';
import type { Standing } from '../rights';
import type { Settings } from '../template';
import { textOf, useTexts } from '../texts';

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
  const t = useTexts();
  return (
    <Row
      place={place}
      standing={standing}
      background={look.backgroundColor}
      radius={look.borderRadius}
      icon={
        look.iconVisible && (
          <Glyph name={look.icon} size={look.iconSize} color={look.iconColor} opacity={opacities[0]} />
        )
      }
      title={
        look.titleVisible && (
          <Words size={look.titleSize} color={look.titleColor}>
            {textOf(look.title, id)}
          </Words>
        )
      }
      subtitle={
        look.subTitleVisible && (
          <Words size={look.subTitleSize} color={look.subTitleColor} lines={2}>
            {textOf(look.subTitle, id)}
          </Words>
        )
      }
      onPress={onPress}
      noArrow={!hasArrow}
    >
      {standing === 'forbidden' ? <Note>{t('panel:noRights')}</Note> : ending(children, look)}
      {look.subIconVisible && (
        <Glyph name={look.subIcon} size={look.subIconSize} color={look.subIconColor} opacity={opacities[1]} />
      )}
    </Row>
  );
}

const ending = (value: ReactNode, { contentSize, contentColor }: Settings) =>
  typeof value === 'string' ? (
    <Words size={contentSize} color={contentColor}>
      {value}
    </Words>
  ) : (
    value
  );
