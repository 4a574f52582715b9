import { opacityOf } from '../colors';
import { Row } from '../page/Row';
import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';
import { SwitchValue } from './SwitchValue';

const changeable = [
  'activeColor',
  'color',
  'textSize',
  'textColor',
  'subTitleSize',
  'subTitleColor',
] as const;

/** A row that switches something on the device. */
export function SwitchRow(props: NodeProps) {
  const { look, standing, ask } = useNode(props, changeable);
  const { id } = props.node;
  const title = textOf(look.content, id);
  return (
    <Row
      place={props.place}
      standing={standing}
      background={look.backgroundColor}
      radius={look.borderRadius}
      glyph={
        look.iconVisible && {
          name: look.icon,
          size: look.iconSize,
          color: look.iconColor,
          opacity: opacityOf(look.iconOpacity),
        }
      }
      title={{ text: title, size: look.textSize, color: look.textColor }}
      subtitle={
        look.subTitleVisible && {
          text: textOf(look.subTitle, id),
          size: look.subTitleSize,
          color: look.subTitleColor,
        }
      }
    >
      <SwitchValue look={look} standing={standing} label={title} ask={ask} />
    </Row>
  );
}
