import { actionOf } from '../actions';
import { Forbidden, Unread } from '../page/Note';
import { type NodeProps, useNode } from '../page/useNode';
import { panelStore } from '../panel';
import { entryOf } from '../thingModel';
import { useKnown } from '../values';
import { asText, valueInWords } from './valueInWords';
import { WidgetRow } from './WidgetRow';

const changeable = ['backgroundColor', 'titleSize', 'titleColor'] as const;

/** Tells what the device reports. */
export function LabelRow(props: NodeProps) {
  const { settings, spot } = useNode(props, { changeable });
  const { abilityId } = settings;
  const { value, isUnread, readAgain } = useKnown(abilityId?.value);
  const dataType = panelStore.useStore(
    ({ panel }) => entryOf(panel.thingModel.properties, abilityId?.value)?.dataType?.type,
  );

  function shown() {
    if (spot.standing === 'forbidden') return <Forbidden />;
    if (!abilityId?.value) return undefined;
    if (isUnread) return <Unread onPress={readAgain} />;
    if (value === undefined) return '--';
    return dataType === 'text' || dataType === 'int' ? asText(value) : valueInWords(abilityId, value);
  }

  return (
    <WidgetRow
      {...spot}
      settings={settings}
      noArrow={!settings.arrowIconVisible || spot.standing !== 'free'}
      onPress={actionOf(props)}
    >
      {shown()}
    </WidgetRow>
  );
}
