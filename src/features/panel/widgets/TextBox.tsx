import type { FlexStyle } from 'react-native';
import { Text } from '../../../core/ui/Text';
import { colorOf } from '../colors';
import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';

const changeable = ['textColor', 'textSize', 'backgroundColor'] as const;

export function TextBox(props: NodeProps) {
  const { look, standing, ask } = useNode(props, changeable);
  return (
    <Spot
      place={props.place}
      standing={standing}
      onPress={look.action ? () => ask(look.action) : undefined}
      style={{
        alignItems: look.horizontalAlign as FlexStyle['alignItems'],
        justifyContent: 'center',
        backgroundColor: colorOf(look.backgroundColor),
        borderRadius: look.borderRadius,
      }}
    >
      <Text size={look.textSize} color={colorOf(look.textColor)}>
        {textOf(look.content, props.node.id)}
      </Text>
    </Spot>
  );
}
