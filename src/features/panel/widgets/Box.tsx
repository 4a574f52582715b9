import type { FlexStyle } from 'react-native';
import { colorOf } from '../colors';
import { Spot } from '../page/Spot';
import { useAction } from '../page/useAction';
import { type NodeProps, useNode } from '../page/useNode';

const changeable = ['backgroundColor'] as const;

/** Holds other widgets, each in its own place or, in a flow, one after the other. */
export function Box(props: NodeProps) {
  const { look, standing } = useNode(props, changeable);
  const { onPress } = useAction(props);
  return (
    <Spot
      place={props.place}
      standing={standing}
      onPress={onPress}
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
