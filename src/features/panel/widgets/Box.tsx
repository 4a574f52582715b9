import type { FlexStyle } from 'react-native';
import { colorOf } from '../colors';
import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';

const changeable = ['backgroundColor'] as const;

/** Holds other widgets, each in its own place or, in a flow, one after the other. */
export function Box(props: NodeProps) {
  const { look, standing, ask } = useNode(props, changeable);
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
