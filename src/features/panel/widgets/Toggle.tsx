import { StyleSheet } from 'react-native';
import { growth } from '../page/geometry';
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
  const { settings, spot } = useNode(props, { changeable });
  const name = settings.abilityId?.value;
  const label = panelStore.useStore(
    ({ panel }) => entryOf(panel.thingModel.properties, name)?.name || panel.device.name,
  );
  const { width, height } = props.place;
  return (
    <Spot {...spot} isControl style={styles.place}>
      <SwitchValue
        spot={spot}
        settings={settings}
        label={label}
        means={isLike}
        width={Number(width) || undefined}
        // Its place is higher where letters are large. A switch as high as wide would look the same on and off.
        height={Number(height) / growth() || undefined}
      />
    </Spot>
  );
}

const styles = StyleSheet.create({ place: { justifyContent: 'center' } });
