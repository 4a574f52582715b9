import { present } from '../../../core/ui/present';
import { WheelSheet } from '../../../device/components/WheelSheet';
import { Waiting } from '../page/Note';
import { type NodeProps, useNode } from '../page/useNode';
import { panelStore } from '../panel';
import { textOf } from '../texts';
import { type Choice, choicesOf, entryOf } from '../thingModel';
import { useProperty } from '../values';
import { choose } from './choose';
import { ValueRow } from './ValueRow';

const changeable = ['backgroundColor', 'titleSize', 'titleColor', 'subTitleColor', 'subTitleSize'] as const;

/** Lets the user choose one of the values that a property can have. */
export function EnumRow(props: NodeProps) {
  const { look, standing, ask } = useNode(props, changeable);
  const name = look.abilityId?.value;
  const { value, isWaiting, isUnread, readAgain, write } = useProperty(name);
  const property = panelStore.useStore(({ panel }) => entryOf(panel.thingModel.properties, name));
  const choices = choicesOf(property);
  // A device may tell as a text what its product lists as a number.
  const isCurrent = (choice: unknown) => String(choice) === String(value);
  const current = choices.find((choice) => isCurrent(choice.value));
  const wordsOf = (choice: Choice) => textOf(name, choice.value, choice.desc ?? String(choice.value));

  function open() {
    const title = textOf(look.title, props.node.id);
    present((sheet) => (
      <WheelSheet
        {...sheet}
        title={title}
        columns={[
          {
            choices: choices.map((choice) => ({ value: choice.value, label: wordsOf(choice) })),
            label: title,
          },
        ]}
        values={[current?.value ?? String(value)]}
        onConfirm={([chosen]) => {
          if (!isCurrent(chosen)) choose({ former: value, chosen, logics: look.enumName, ask, write });
        }}
      />
    ));
  }

  function press() {
    if (isUnread) return readAgain;
    return isWaiting || choices.length === 0 ? undefined : open;
  }

  function shown() {
    if (isUnread) return '--';
    if (isWaiting) return <Waiting />;
    return current ? wordsOf(current) : String(value);
  }

  return (
    <ValueRow
      {...props}
      look={look}
      standing={standing}
      opacities={[fraction(look.iconOpacity), fraction(look.subIconOpacity)]}
      hasArrow={look.arrowIconVisible}
      onPress={press()}
    >
      {name && shown()}
    </ValueRow>
  );
}

/** Here a template gives the part itself, where others give percent. */
const fraction = (opacity?: number | string) => (opacity === undefined ? undefined : Number(opacity));
