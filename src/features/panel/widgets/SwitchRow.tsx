import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';
import { SwitchValue, useHasSwitch } from './SwitchValue';
import { WidgetRow } from './WidgetRow';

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
  const { settings, spot } = useNode(props, { changeable });
  const title = textOf(settings.content, props.node.id);
  const silent = useHasSwitch(settings, spot);
  return (
    <WidgetRow
      isControl
      {...spot}
      settings={settings}
      title={{ text: title, size: settings.textSize, color: settings.textColor, silent }}
    >
      <SwitchValue spot={spot} settings={settings} label={title} />
    </WidgetRow>
  );
}
