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
  const { settings, standing } = useNode(props, { changeable });
  const { id } = props.node;
  const title = textOf(settings.content, id);
  return (
    <Row
      isControl
      place={props.place}
      standing={standing}
      background={settings.backgroundColor}
      radius={settings.borderRadius}
      glyph={
        settings.iconVisible && {
          name: settings.icon,
          size: settings.iconSize,
          color: settings.iconColor,
          opacity: opacityOf(settings.iconOpacity),
        }
      }
      title={{ text: title, size: settings.textSize, color: settings.textColor }}
      subtitle={
        settings.subTitleVisible && {
          text: textOf(settings.subTitle, id),
          size: settings.subTitleSize,
          color: settings.subTitleColor,
        }
      }
    >
      <SwitchValue node={props.node} settings={settings} standing={standing} label={title} />
    </Row>
  );
}
