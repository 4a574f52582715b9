import { opacityOf } from '../colors';
import { useAction } from '../page/useAction';
import { type NodeProps, useNode } from '../page/useNode';
import { panelStore } from '../panel';
import { entryOf } from '../thingModel';
import { useKnown } from '../values';
import { ValueRow } from './ValueRow';
import { asText, valueInWords } from './valueInWords';

const changeable = ['backgroundColor', 'titleSize', 'titleColor'] as const;

/** Tells what the device reports. */
export function LabelRow(props: NodeProps) {
  const { settings, standing } = useNode(props, { changeable });
  const { onPress } = useAction(props);
  const { abilityId } = settings;
  const { value } = useKnown(abilityId?.value);
  const dataType = panelStore.useStore(
    ({ panel }) => entryOf(panel.thingModel.properties, abilityId?.value)?.dataType?.type,
  );
  const isPlain = dataType === 'text' || dataType === 'int';
  const isFree = standing === 'free';

  function shown() {
    if (value === undefined) return '--';
    return isPlain ? asText(value) : valueInWords(abilityId, value);
  }

  return (
    <ValueRow
      {...props}
      settings={settings}
      standing={standing}
      opacities={[opacityOf(settings.iconOpacity), opacityOf(settings.subIconOpacity)]}
      hasArrow={settings.arrowIconVisible && isFree}
      onPress={onPress}
    >
      {abilityId?.value && shown()}
    </ValueRow>
  );
}
