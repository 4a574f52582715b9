import { WheelSheet } from '../../../device/components/WheelSheet';
import { Forbidden, Waiting } from '../page/Note';
import { type NodeProps, useNode } from '../page/useNode';
import { panelStore } from '../panel';
import { meaningOf } from '../template';
import { textOf } from '../texts';
import { choicesOf, entryOf } from '../thingModel';
import { useAbility } from '../values';
import { choose } from './choose';
import { valueInWords } from './valueInWords';
import { WidgetRow } from './WidgetRow';

const changeable = ['backgroundColor', 'titleSize', 'titleColor', 'subTitleColor', 'subTitleSize'] as const;

/** Lets the user choose one of the values that a property can have. */
export function EnumRow(props: NodeProps) {
  const { settings, spot } = useNode(props, { changeable });
  const name = settings.abilityId?.value;
  const { value, isWaiting, isUnread, readAgain } = useAbility(settings.abilityId);
  const property = panelStore.useStore(({ panel }) => entryOf(panel.thingModel.properties, name));
  const choices = choicesOf(property);
  // A device may tell as a text or a boolean what its product lists as a number.
  const current = choices.find((choice) => meaningOf(choice.value) === meaningOf(value));

  function open() {
    const title = textOf(settings.title, props.node.id);
    WheelSheet.show({
      title,
      columns: [
        {
          choices: choices.map(({ value }) => ({ value, label: valueInWords(settings.abilityId, value) })),
          label: title,
        },
      ],
      values: [current?.value ?? String(value)],
      onConfirm: ([chosen]) =>
        choose({ node: props.node, ability: settings.abilityId, logics: settings.enumName, chosen }),
    });
  }

  function press() {
    if (isUnread) return readAgain;
    return isWaiting || choices.length === 0 ? undefined : open;
  }

  function shown() {
    if (spot.standing === 'forbidden') return <Forbidden />;
    if (!name) return undefined;
    if (isUnread) return '--';
    return isWaiting ? <Waiting /> : valueInWords(settings.abilityId, value);
  }

  return (
    <WidgetRow
      isControl
      {...spot}
      settings={settings}
      glyphOpacity={fraction}
      noArrow={!settings.arrowIconVisible}
      onPress={press()}
    >
      {shown()}
    </WidgetRow>
  );
}

/** Here a template gives the part itself, where others give percent. */
const fraction = (opacity: number | string = 1) => Number(opacity);
