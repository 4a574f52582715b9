import { LeadingGlyph, Row, Words } from '../page/Row';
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
      icon={look.iconVisible && <LeadingGlyph {...look} />}
      title={
        <Words size={look.textSize} color={look.textColor}>
          {title}
        </Words>
      }
      subtitle={
        look.subTitleVisible && (
          <Words size={look.subTitleSize} color={look.subTitleColor} lines={2}>
            {textOf(look.subTitle, id)}
          </Words>
        )
      }
    >
      <SwitchValue look={look} standing={standing} label={title} ask={ask} />
    </Row>
  );
}
