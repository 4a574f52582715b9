import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';
import { panelStore } from '../panel';
import { entryOf } from '../thingModel';
import { SwitchValue } from './SwitchValue';

const changeable = ['activeColor', 'color'] as const;

/** The texts and numbers that mean the same are one key. */
const isLike = (key: unknown, value: unknown) => String(key) === String(value);

/** A switch without a row around it. */
export function Toggle(props: NodeProps) {
  const { look, standing, ask } = useNode(props, changeable);
  const name = look.abilityId?.value;
  const label = panelStore.useStore(({ panel }) => entryOf(panel.thingModel.properties, name)?.name ?? '');
  const { width, height } = props.place;
  return (
    <Spot place={props.place} standing={standing}>
      <SwitchValue
        look={look}
        standing={standing}
        label={label}
        ask={ask}
        means={isLike}
        width={Number(width) || undefined}
        height={Number(height) || undefined}
      />
    </Spot>
  );
}
