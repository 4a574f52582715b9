import { useState } from 'react';
import { Spinner } from '../../../core/ui/Spinner';
import { WheelSheet } from '../../../device/components/WheelSheet';
import { type NodeProps, useNode } from '../page/useNode';
import { panelStore } from '../panel';
import { textOf, useTexts } from '../texts';
import { choicesOf, entryOf } from '../thingModel';
import { useValue } from '../values';
import { choose } from './choose';
import { ValueRow } from './ValueRow';

const changeable = ['backgroundColor', 'titleSize', 'titleColor', 'subTitleColor', 'subTitleSize'] as const;

/** Lets the user choose one of the values that a property can have. */
export function EnumRow(props: NodeProps) {
  const t = useTexts();
  const { look, standing, ask } = useNode(props, changeable);
  const name = look.abilityId?.value;
  const { value, isWaiting, isUnread, readAgain, write } = useValue(name);
  const [isOpen, setOpen] = useState(false);
  const property = panelStore.useStore(({ panel }) => entryOf(panel.thingModel.properties, name));
  const choices = choicesOf(property).map(({ value: choice, desc = String(choice) }) => ({
    value: choice,
    label: textOf(name, choice, desc),
  }));
  // A device may tell as a text what its product lists as a number.
  const isCurrent = (choice: unknown) => String(choice) === String(value);
  const current = choices.find((choice) => isCurrent(choice.value));
  const title = textOf(look.title, props.node.id);

  function shown() {
    if (isUnread) return '--';
    if (isWaiting) return <Spinner size={20} label={t('component:loading')} />;
    return current?.label ?? String(value);
  }

  function press() {
    if (isUnread) return readAgain;
    return isWaiting || choices.length === 0 ? undefined : () => setOpen(true);
  }

  return (
    <>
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
      <WheelSheet<string | number>
        visible={isOpen}
        onClose={() => setOpen(false)}
        title={title}
        columns={[{ choices, label: title }]}
        values={[current?.value ?? String(value)]}
        onConfirm={([chosen]) => {
          if (!isCurrent(chosen)) choose({ former: value, chosen, logics: look.enumName, ask, write });
        }}
      />
    </>
  );
}

/** Here a template gives the part itself, where others give percent. */
const fraction = (opacity?: number | string) => (opacity === undefined ? undefined : Number(opacity));
