import { opacityOf } from '../colors';
import { type NodeProps, useNode } from '../page/useNode';
import { panelStore } from '../panel';
import { textOf } from '../texts';
import { entryOf } from '../thingModel';
import { useKnown } from '../values';
import { ValueRow } from './ValueRow';

const changeable = ['backgroundColor', 'titleSize', 'titleColor'] as const;

/** Tells what the device reports. */
export function LabelRow(props: NodeProps) {
  const { look, standing, ask } = useNode(props, changeable);
  const { type, value: name } = look.abilityId ?? {};
  const { value } = useKnown(name);
  const dataType = panelStore.useStore(
    ({ panel }) => entryOf(panel.thingModel.properties, name)?.dataType?.type,
  );
  const isPlain = type !== 'properties' || dataType === 'text' || dataType === 'int';
  const text = isPlain ? String(value) : textOf(name, value, String(value));
  const isFree = standing === 'free';
  return (
    <ValueRow
      {...props}
      look={look}
      standing={standing}
      opacities={[opacityOf(look.iconOpacity), opacityOf(look.subIconOpacity)]}
      hasArrow={look.arrowIconVisible && isFree}
      onPress={look.action ? () => ask(look.action) : undefined}
    >
      {name && (value === undefined ? '--' : text)}
    </ValueRow>
  );
}
