import type { FlexStyle } from 'react-native';
import { actionOf } from '../actions';
import { groundOf } from '../colors';
import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';

/** Holds other widgets, each in its own place or, in a flow, one after the other. */
export function Box(props: NodeProps) {
  const { settings, spot } = useNode(props);
  return (
    <Spot
      {...spot}
      onPress={actionOf(props)}
      style={{
        ...groundOf(settings),
        flexDirection: settings.flexDirection as FlexStyle['flexDirection'],
        justifyContent: settings.justifyContent as FlexStyle['justifyContent'],
        alignItems: settings.alignItems as FlexStyle['alignItems'],
      }}
    >
      {props.children}
    </Spot>
  );
}
