import { useEffect } from 'react';
import type { FlexStyle } from 'react-native';
import { callServices } from '../actions';
import { colorOf } from '../colors';
import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';
import { valuesStore } from '../values';

const changeable = ['backgroundColor'] as const;

/** Holds other widgets, each in its own place or, in a flow, one after the other. It reads what the rules on them need. */
export function Box(props: NodeProps) {
  const { look, standing, ask } = useNode(props, changeable);
  const { bindProperties, bindServices } = props.settings;

  useEffect(() => {
    if (bindProperties) valuesStore.dispatch.values.read(bindProperties);
    callServices(bindServices);
  }, [bindProperties, bindServices]);

  return (
    <Spot
      place={props.place}
      standing={standing}
      onPress={look.action ? () => ask(look.action) : undefined}
      style={{
        backgroundColor: colorOf(look.backgroundColor),
        borderRadius: look.borderRadius,
        flexDirection: look.flexDirection as FlexStyle['flexDirection'],
        justifyContent: look.justifyContent as FlexStyle['justifyContent'],
        alignItems: look.alignItems as FlexStyle['alignItems'],
      }}
    >
      {props.children}
    </Spot>
  );
}
